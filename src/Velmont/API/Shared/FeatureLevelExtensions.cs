using System;
using Velmont.Wrenfold.Shared.Classroom;

namespace Velmont.Wrenfold.Shared;

/// <summary>Tests the status of a teacher's account. Not used at present.</summary>
public static class FeatureLevelExtensions
{
    public static bool HasFeatureLevel(this ClassroomFeatureLevel featureLevel, params ClassroomFeatureLevel[] levels) =>
        Array.IndexOf(levels, featureLevel) >= 0;
}
