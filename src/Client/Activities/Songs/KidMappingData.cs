using System;

namespace Client.Activities.Songs;

/// <summary>Says which parts of a child's look a song may change.</summary>
public sealed class KidMappingData
{
    public const KidOutfitData AllOutfitsEnabled = (KidOutfitData)1023;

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
}
