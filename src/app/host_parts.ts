// Components that no screen of the game has, for trees that a host page describes: only those name them.
import '../entities/entity_static_base';
import '../entities/model/entity_data';
import '../kit/effects/negative';
