/*
 * Builds the table that pairs each of the four fishing areas with its templates, sound settings,
 * places and cameras. Make fills one AreaDetail per area from the generated area data, reached
 * through aliases such as AtBeach because the nested class is called FishingActivity in each area.
 * AreaDetail adds the places that fishing needs to those of CustomAreaDetail.
 * FishingActivityVariantExecutor returns the table, and the tutorial and celebration code read
 * single entries through the activity's AreaDetail.
 */
using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using AtBeach = Client.Areas.Generated.FishingHole_BeachAreaData.FishingActivity;
using AtCave = Client.Areas.Generated.FishingHole_CaveAreaData.FishingActivity;
using AtIceLake = Client.Areas.Generated.FishingHole_IceLakeAreaData.FishingActivity;
using AtWorld = Client.Areas.Generated.FishingHole_WorldAreaData.FishingActivity;

namespace Client.Activities.Fishing.Variants;

/// <summary>The looks, the places and the cameras of each fishing hole.</summary>
public static class FishingActivityVariantCollection
{
    /// <summary>
    /// Each call creates a new dictionary with new details and variants, so callers share no
    /// entries. The entries are set through the indexer: a second entry with the same AreaNames key
    /// would silently replace the first instead of throwing. FMODVariantParam does not identify an
    /// area, since the cave and the ice lake both use 3; only the key does.
    /// </summary>
    public static Dictionary<AreaNames, CustomAreaDetail> Make() => new()
    {
        [AreaNames.FishingHole_World] = new AreaDetail
        {
            Variant = new FishingActivityFishingHoleWorld(),
            FMODVariantParam = 1,
            Bgm = FishingHole_WorldAreaData.Global.SceneAudio_FishingBgm,
            Player = AtWorld.Player,
            NPCSpot = AtWorld.NPCSpot,
            Pelicans = AtWorld.Pelicans,
            Bait = AtWorld.Bait,
            LeftSpawnPoints = AtWorld.LeftSpawnPoints,
            RightSpawnPoints = AtWorld.RightSpawnPoints,
            InitialCamera = AtWorld.CameraInitial,
            CastingRodCamera = AtWorld.CameraCastingRod,
            ActivityCamera = AtWorld.Camera,
            LookingUpCamera = AtWorld.CameraLookUp,
            WowCamera = AtWorld.WowMoment_Cam1,
            PlayerWow = AtWorld.WowMoment_PlayerDancing,
            WowFishCenter = AtWorld.WowMoment_WowFishCenter,
        },
        [AreaNames.FishingHole_Beach] = new AreaDetail
        {
            Variant = new FishingActivityFishingHoleBeach(),
            FMODVariantParam = 2,
            Bgm = FishingHole_BeachAreaData.Global.SceneAudio_FishingBgm,
            Player = AtBeach.Player,
            NPCSpot = AtBeach.NPCSpot,
            Pelicans = AtBeach.Pelicans,
            Bait = AtBeach.Bait,
            LeftSpawnPoints = AtBeach.LeftSpawnPoints,
            RightSpawnPoints = AtBeach.RightSpawnPoints,
            InitialCamera = AtBeach.CameraInitial,
            CastingRodCamera = AtBeach.CameraCastingRod,
            ActivityCamera = AtBeach.Camera,
            LookingUpCamera = AtBeach.CameraLookUp,
            WowCamera = AtBeach.WowMoment_Cam1,
            PlayerWow = AtBeach.WowMoment_PlayerDancing,
            WowFishCenter = AtBeach.WowMoment_WowFishCenter,
        },
        [AreaNames.FishingHole_Cave] = new AreaDetail
        {
            Variant = new FishingActivityFishingHoleCave(),
            FMODVariantParam = 3,
            Bgm = FishingHole_CaveAreaData.Global.SceneAudio_FishingBgm,
            Player = AtCave.Player,
            NPCSpot = AtCave.NPCSpot,
            Pelicans = AtCave.Pelicans,
            Bait = AtCave.Bait,
            LeftSpawnPoints = AtCave.LeftSpawnPoints,
            RightSpawnPoints = AtCave.RightSpawnPoints,
            InitialCamera = AtCave.CameraInitial,
            CastingRodCamera = AtCave.CameraCastingRod,
            ActivityCamera = AtCave.Camera,
            LookingUpCamera = AtCave.CameraLookUp,
            WowCamera = AtCave.WowMoment_Cam1,
            PlayerWow = AtCave.WowMoment_PlayerDancing,
            WowFishCenter = AtCave.WowMoment_WowFishCenter,
        },
        [AreaNames.FishingHole_IceLake] = new AreaDetail
        {
            Variant = new FishingActivityFishingHoleIceLake(),
            FMODVariantParam = 3, // The ice lake sounds like the cave.
            Bgm = FishingHole_IceLakeAreaData.Global.SceneAudio_FishingBgm,
            Player = AtIceLake.Player,
            NPCSpot = AtIceLake.NPCSpot,
            Pelicans = AtIceLake.Pelicans,
            Bait = AtIceLake.Bait,
            LeftSpawnPoints = AtIceLake.LeftSpawnPoints,
            RightSpawnPoints = AtIceLake.RightSpawnPoints,
            InitialCamera = AtIceLake.CameraInitial,
            CastingRodCamera = AtIceLake.CameraCastingRod,
            ActivityCamera = AtIceLake.Camera,
            LookingUpCamera = AtIceLake.CameraLookUp,
            WowCamera = AtIceLake.WowMoment_Cam1,
            PlayerWow = AtIceLake.WowMoment_PlayerDancing,
            WowFishCenter = AtIceLake.WowMoment_WowFishCenter,
        },
    };

    /// <summary>The looks, the places and the cameras of one fishing hole.</summary>
    public sealed class AreaDetail : CustomAreaDetail
    {
        /// <summary>
        /// Being required, this and the other places below must be set in each entry of Make, or
        /// the entry does not compile. Values set there but not declared here, such as
        /// ActivityCamera and WowCamera, belong to CustomAreaDetail.
        /// </summary>
        public required RuntimeObjectCamera InitialCamera { get; init; }

        /// <summary>The view while a fish flies to the pelican.</summary>
        public required RuntimeObjectCamera LookingUpCamera { get; init; }

        public required RuntimeObjectCamera CastingRodCamera { get; init; }

        /// <summary>The places of the pelicans, the front one first.</summary>
        public required RuntimeObjectGroup Pelicans { get; init; }

        /// <summary>
        /// A group and not a single object, so the number of points is settled by the area data and
        /// not by this class.
        /// </summary>
        public required RuntimeObjectGroup LeftSpawnPoints { get; init; }

        public required RuntimeObjectGroup RightSpawnPoints { get; init; }

        /// <summary>
        /// A place in the area, not to be confused with the Bait of FishingActivityVariant, which
        /// is the key of the template.
        /// </summary>
        public required RuntimeObject Bait { get; init; }

        public required RuntimeObject PlayerWow { get; init; }

        /// <summary>
        /// WowMomentFish puts a fish here when it is constructed, but a jump keeps only the Z
        /// coordinate and sets its own X and Y. A small jump in row 2 starts 0.25 to 0.5 m plus 2 ×
        /// 0.25 m below this Z, that is 0.75 to 1 m. Moving the place along X or Y therefore
        /// changes only where the fish waits before it leaps.
        /// </summary>
        public required RuntimeObject WowFishCenter { get; init; }

        /// <summary>The place of the otter.</summary>
        public required RuntimeObject NPCSpot { get; init; }
    }
}
