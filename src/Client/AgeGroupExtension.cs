using System;
using Client.Localisation;
using Velmont.Wrenfold.Shared.Classroom;

namespace Client.Extensions;

/// <summary>Converts age groups into display texts, ranks and ages. Only <see cref="UserFriendlyString"/> is used at present.</summary>
public static class AgeGroupExtension
{
    // Sorted by age, which the numbers of the groups do not follow.
    private static readonly (AgeGroup Group, int Age)[] ByAge =
        [(AgeGroup.AgeGroup4, 2), (AgeGroup.AgeGroup1, 3), (AgeGroup.AgeGroup2, 4), (AgeGroup.AgeGroup3, 5)];

    public static string UserFriendlyString(this AgeGroup ageGroup) => ageGroup switch
    {
        AgeGroup.None => Strings.MyClasses.ClassRow.AgeNotSet,
        AgeGroup.AgeGroup1 or AgeGroup.AgeGroup2 or AgeGroup.AgeGroup3 or AgeGroup.AgeGroup4 =>
            LocalisationManager.GetLocalisation("AgeGroup/" + ageGroup),
        _ => Strings.AgeGroup.LevelMulti,
    };

    /// <summary>Returns the localised level name of the oldest group, or an empty text if there is none.</summary>
    public static string ToLevelString(this AgeGroup ageGroup) =>
        ageGroup == AgeGroup.None ? "" : LocalisationManager.GetLocalisation("Level/" + ageGroup.GetHighest());

    public static AgeGroup GetHighest(this AgeGroup ageGroup) =>
        Array.FindLast(ByAge, entry => ageGroup.HasFlag(entry.Group)).Group;

    public static AgeGroup GetLowest(this AgeGroup ageGroup) =>
        Array.Find(ByAge, entry => ageGroup.HasFlag(entry.Group)).Group;

    /// <summary>Returns the rank of the oldest group by age, from 1 to 4, or 0 if there is none.</summary>
    public static int GetOrderRank(this AgeGroup ageGroup) =>
        Array.FindLastIndex(ByAge, entry => ageGroup.HasFlag(entry.Group)) + 1;

    public static int GetLowerAge(this AgeGroup ageGroup) =>
        Array.Find(ByAge, entry => ageGroup.HasFlag(entry.Group)).Age;

    public static int GetUpperAge(this AgeGroup ageGroup) =>
        ageGroup.GetOrderRank() is > 0 and var rank ? ByAge[rank - 1].Age + 1 : 0;

    public static string GetNumberRange(this AgeGroup ageGroup) => $"{ageGroup.GetLowerAge()}-{ageGroup.GetUpperAge()}";
}
