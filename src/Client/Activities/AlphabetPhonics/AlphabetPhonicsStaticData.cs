using System;
using System.Collections.Generic;
using System.Linq;
using AnyLetter = Client.Assets.Activities.AlphabetPhonics.Alphabet.A;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Finds the asset keys of each letter's words.</summary>
public static class AlphabetPhonicsStaticData
{
    /// <summary>Creates a map from each capital letter to the asset-key enumeration of its words.</summary>
    public static Dictionary<char, Type> MakeAlphabetFolderFactory() => AlphabetPhonicsHelper.Alphabets.ToDictionary(
        static letter => letter,
        static letter => typeof(AnyLetter).Assembly.GetType($"{typeof(AnyLetter).Namespace}.{letter}", throwOnError: true)!);
}
