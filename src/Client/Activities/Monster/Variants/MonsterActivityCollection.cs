using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Clouds = Client.Areas.Generated.Monster_CloudsAreaData.MonsterActivity;
using Garden = Client.Areas.Generated.Monster_GardenAreaData.MonsterActivity;
using Kitchen = Client.Areas.Generated.Monster_KitchenAreaData.MonsterActivity;
using Lake = Client.Areas.Generated.Monster_LakeAreaData.MonsterActivity;

namespace Client.Activities.Monster.Variants;

/// <summary>The four stages of the monster game with their places, cameras and templates.</summary>
public static class MonsterActivityCollection
{
    public static Dictionary<AreaNames, CustomAreaDetail> Make() => new()
    {
        [AreaNames.Monster_Clouds] = new AreaDetail
        {
            Variant = new MonsterActivityMonsterClouds(),
            FMODVariantParam = 3,
            Bgm = WorldAreaData.Global.SceneAudio_MonsterBgm,
            Player = Clouds.Player,
            ActivityCamera = Clouds.MainCamera,
            WowCamera = Clouds.WowCamera,
            Monster1 = Clouds.Monsters_Monster1,
            Monster2 = Clouds.Monsters_Monster2,
            Monster3 = Clouds.Monsters_Monster3,
            Answers = Clouds.Answers,
        },
        [AreaNames.Monster_Garden] = new AreaDetail
        {
            Variant = new MonsterActivityMonsterGarden(),
            FMODVariantParam = 4,
            Bgm = WorldAreaData.Global.SceneAudio_MonsterBgm,
            Player = Garden.Player,
            ActivityCamera = Garden.MainCamera,
            WowCamera = Garden.WowCamera,
            Monster1 = Garden.Monsters_Monster1,
            Monster2 = Garden.Monsters_Monster2,
            Monster3 = Garden.Monsters_Monster3,
            Answers = Garden.Answers,
        },
        [AreaNames.Monster_Kitchen] = new AreaDetail
        {
            Variant = new MonsterActivityMonsterKitchen(),
            FMODVariantParam = 1,
            Bgm = WorldAreaData.Global.SceneAudio_MonsterBgm,
            Player = Kitchen.Player,
            ActivityCamera = Kitchen.MainCamera,
            WowCamera = Kitchen.WowCamera,
            Monster1 = Kitchen.Monsters_Monster1,
            Monster2 = Kitchen.Monsters_Monster2,
            Monster3 = Kitchen.Monsters_Monster3,
            Answers = Kitchen.Answers,
        },
        [AreaNames.Monster_Lake] = new AreaDetail
        {
            Variant = new MonsterActivityMonsterLake(),
            FMODVariantParam = 2,
            Bgm = WorldAreaData.Global.SceneAudio_MonsterBgm,
            Player = Lake.Player,
            ActivityCamera = Lake.MainCamera,
            WowCamera = Lake.WowCamera,
            Monster1 = Lake.Monsters_Monster1,
            Monster2 = Lake.Monsters_Monster2,
            Monster3 = Lake.Monsters_Monster3,
            Answers = Lake.Answers,
        },
    };

    /// <summary>The places, cameras and templates of one stage.</summary>
    public sealed class AreaDetail : CustomAreaDetail
    {
        /// <summary>The stop at which the monster jumps in, and from which it escapes.</summary>
        public required RuntimeObject Monster1 { get; init; }

        /// <summary>The monster's midway stop. An answer is thrown only if it has been dragged towards this stop.</summary>
        public required RuntimeObject Monster2 { get; init; }

        /// <summary>The monster's stop in front of the creatures.</summary>
        public required RuntimeObject Monster3 { get; init; }

        /// <summary>The places at which the answers rest.</summary>
        public required RuntimeObjectGroup Answers { get; init; }
    }
}
