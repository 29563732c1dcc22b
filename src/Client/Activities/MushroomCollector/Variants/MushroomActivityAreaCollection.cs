/*
 * Builds the table that ties each of the five mushroom areas to the asset keys and scene objects
 * the game uses there. MushroomActivityVariationExecutor.GetAreaCollection returns the result of
 * Make, keyed by area name. In each entry the Variant object supplies templates and textures as
 * asset keys, while the other references come from that area's generated stage class. The five
 * stage classes share the name MushroomCollector, so the aliases are what keeps them apart.
 */
using System.Collections.Generic;
using Client.Areas;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using BarnStage = Client.Areas.Generated.Mushroom_BarnAreaData.MushroomCollector;
using BeachStage = Client.Areas.Generated.Mushroom_BeachAreaData.MushroomCollector;
using CaveStage = Client.Areas.Generated.Mushroom_CaveAreaData.MushroomCollector;
using GreenhouseStage = Client.Areas.Generated.Mushroom_GreenhouseAreaData.MushroomCollector;
using WorldStage = Client.Areas.Generated.Mushroom_WorldAreaData.MushroomCollector;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>The five places in which the mushroom game is played, with their positions, cameras and templates.</summary>
public static class MushroomActivityAreaCollection
{
    /// <summary>
    /// Each call builds a new dictionary with new variant and detail objects, so replacing an entry
    /// in one result does not touch another. The entries use the indexer, which means that a key
    /// written twice would silently keep the later entry instead of throwing. FMODVariantParam
    /// differs in each entry: World 0, Greenhouse 1, Barn 2, Beach 3, Cave 4. A further area needs
    /// its own alias, variant class and number here.
    /// </summary>
    public static Dictionary<AreaNames, CustomAreaDetail> Make() => new()
    {
        [AreaNames.Mushroom_World] = new AreaDetail
        {
            Variant = new MushroomActivityMushroomWorld(),
            FMODVariantParam = 0,
            Bgm = WorldStage.Bgm,
            ActivityCamera = WorldStage.ActivityCamera,
            WowCamera = WorldStage.WowCamera,
            BotWowPos = WorldStage.BotWowPos,
            Player = WorldStage.Player,
            Squirrel = WorldStage.Npc,
            StudentSpawnPoint = WorldStage.StudentSpawnPoint,
            Centre = WorldStage.Centre,
            Gate = WorldStage.Gate,
            MushroomSpots = WorldStage.MushroomSpots,
            Signs = WorldStage.Signs,
        },
        [AreaNames.Mushroom_Greenhouse] = new AreaDetail
        {
            Variant = new MushroomActivityMushroomGreenhouse(),
            FMODVariantParam = 1,
            Bgm = GreenhouseStage.Bgm,
            ActivityCamera = GreenhouseStage.ActivityCamera,
            WowCamera = GreenhouseStage.WowCamera,
            BotWowPos = GreenhouseStage.BotWowPos,
            Player = GreenhouseStage.Player,
            Squirrel = GreenhouseStage.Npc,
            StudentSpawnPoint = GreenhouseStage.StudentSpawnPoint,
            Centre = GreenhouseStage.Centre,
            Gate = GreenhouseStage.Gate,
            MushroomSpots = GreenhouseStage.MushroomSpots,
            Signs = GreenhouseStage.Signs,
        },
        [AreaNames.Mushroom_Barn] = new AreaDetail
        {
            Variant = new MushroomActivityMushroomBarn(),
            FMODVariantParam = 2,
            Bgm = BarnStage.Bgm,
            ActivityCamera = BarnStage.ActivityCamera,
            WowCamera = BarnStage.WowCamera,
            BotWowPos = BarnStage.BotWowPos,
            Player = BarnStage.Player,
            Squirrel = BarnStage.Npc,
            StudentSpawnPoint = BarnStage.StudentSpawnPoint,
            Centre = BarnStage.Centre,
            Gate = BarnStage.Gate,
            MushroomSpots = BarnStage.MushroomSpots,
            Signs = BarnStage.Signs,
        },
        [AreaNames.Mushroom_Beach] = new AreaDetail
        {
            Variant = new MushroomActivityMushroomBeach(),
            FMODVariantParam = 3,
            Bgm = BeachStage.Bgm,
            ActivityCamera = BeachStage.ActivityCamera,
            WowCamera = BeachStage.WowCamera,
            BotWowPos = BeachStage.BotWowPos,
            Player = BeachStage.Player,
            Squirrel = BeachStage.Npc,
            StudentSpawnPoint = BeachStage.StudentSpawnPoint,
            Centre = BeachStage.Centre,
            Gate = BeachStage.Gate,
            MushroomSpots = BeachStage.MushroomSpots,
            Signs = BeachStage.Signs,
        },
        [AreaNames.Mushroom_Cave] = new AreaDetail
        {
            Variant = new MushroomActivityMushroomCave(),
            FMODVariantParam = 4,
            Bgm = CaveStage.Bgm,
            ActivityCamera = CaveStage.ActivityCamera,
            WowCamera = CaveStage.WowCamera,
            BotWowPos = CaveStage.BotWowPos,
            Player = CaveStage.Player,
            Squirrel = CaveStage.Npc,
            StudentSpawnPoint = CaveStage.StudentSpawnPoint,
            Centre = CaveStage.Centre,
            Gate = CaveStage.Gate,
            MushroomSpots = CaveStage.MushroomSpots,
            Signs = CaveStage.Signs,
        },
    };

    /// <summary>The positions, cameras and templates of one place.</summary>
    public sealed class AreaDetail : CustomAreaDetail
    {
        /// <summary>
        /// Filled from the stage member called Npc, so the two names differ on purpose of lookup.
        /// As with the other required members, an entry that omits it does not compile.
        /// </summary>
        public required RuntimeObject Squirrel { get; init; }

        /// <summary>
        /// A single scene object taken from the stage, unlike MushroomSpots and Signs, which are
        /// groups.
        /// </summary>
        public required RuntimeObject Centre { get; init; }

        /// <summary>
        /// The only optional reference declared in this class: an entry may omit it and it is then
        /// null, so check before use. This is the object in the area; the variant's Gate is an
        /// asset key.
        /// </summary>
        public RuntimeObject? Gate { get; init; }

        /// <summary>The place near which the classmates enter.</summary>
        public required RuntimeObject StudentSpawnPoint { get; init; }

        /// <summary>
        /// The group is passed on whole from the stage. This class sets no number of spots, so the
        /// count depends on the area's data.
        /// </summary>
        public required RuntimeObjectGroup MushroomSpots { get; init; }

        /// <summary>
        /// Objects that belong to the area, whereas the question and answer sign templates are
        /// named by the variant.
        /// </summary>
        public required RuntimeObjectGroup Signs { get; init; }

        /// <summary>The places of the three collectors in the celebration. The second is the child's.</summary>
        public required RuntimeObjectGroup BotWowPos { get; init; }
    }
}
