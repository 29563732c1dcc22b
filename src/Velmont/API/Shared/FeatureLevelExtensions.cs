using System;
using Velmont.Wrenfold.Shared.Classroom;

namespace Velmont.Wrenfold.Shared;

/// <summary>Asks for the standing of an account.</summary>
public static class FeatureLevelExtensions
{
    public static bool HasFeatureLevel(this ClassroomFeatureLevel featureLevel, params ClassroomFeatureLevel[] levels) =>
        Array.IndexOf(levels, featureLevel) >= 0;
}
