using System;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>A kid on the stage of a timeline song, with the settings of its outfit.</summary>
public sealed class KidMappingData
{
    /// <summary>The combination of all parts of a kid's look.</summary>
    public const KidOutfitData AllOutfitsEnabled = KidOutfitData.Gender | KidOutfitData.Hair | KidOutfitData.Top | KidOutfitData.Bottom
        | KidOutfitData.Shoes | KidOutfitData.Extras | KidOutfitData.SkinValue | KidOutfitData.EyeValue | KidOutfitData.HairColor | KidOutfitData.Hat;

    /// <summary>The source of a kid's outfit.</summary>
    public enum OutfitMode
    {
        /// <summary>The kid wears the outfit of its classmate or actor.</summary>
        Automatic,

        /// <summary>One outfit replaces parts of the kid's own for the whole song.</summary>
        PresetPerSong,

        /// <summary>The outfit of each verse's item replaces parts of the kid's own.</summary>
        DynamicPerVerse,
    }

    /// <summary>The parts of a kid's look.</summary>
    [Flags]
    public enum KidOutfitData
    {
        Gender = 1,
        Hair = 2,
        Top = 4,
        Bottom = 8,
        Shoes = 16,
        Extras = 32,
        SkinValue = 64,
        EyeValue = 128,
        HairColor = 256,
        Hat = 512,
    }

    /// <summary>The object that the baked animation tracks play on. Its first child is the avatar.</summary>
    public SceneObject? KidParentGO { get; set; }

    public OutfitMode KidOutfitMode { get; set; }

    /// <summary>The parts that a song's or verse's outfit replaces.</summary>
    public KidOutfitData KidOutfitDataToOverride { get; set; }

    /// <summary>The id of a group of kids. Not used at present.</summary>
    public int KidFamilyID { get; set; }

    /// <summary>The full name of the asset key of the outfit for the whole song.</summary>
    public string SongCustomOutfitAssetKey { get; set; } = "";

    /// <summary>The item tag whose mapping names each item's outfit.</summary>
    public string VerseOutfitTag { get; set; } = "";

    public Future<StudentData> LoadCustomOutfit(Scope scope) =>
        StudentData.LoadFromDisk_Engine(AssemblyUtil.EnumParse(typeof(KidMappingData), SongCustomOutfitAssetKey)!, scope);

    /// <summary>The kid's avatar, on which the dynamic animation tracks play; null if there is no kid object.</summary>
    public SceneObject? GetKidDynamicGO() => KidParentGO.Exists() ? KidParentGO.Transform.Child(0).SceneObject : null;
}
