using System.Collections.Generic;
using GameEngine;

namespace Client.Activities;

/// <summary>The catalogue of nursery rhymes: their names and, in the same order, their templates.</summary>
public sealed class NurseryRhymeSO : AuthoredAsset
{
    public List<string> IncludedRhymeNames = [];

    public List<ObjectTemplate> IncludedRhymePhysicals = [];
}
