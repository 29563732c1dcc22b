using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Client.Activities.Songs.Selection;
using Client.Assets.Activities.Common.Content;
using GameEngine;
using Tech.General;

namespace Client.Activities.Songs.Timelines;

// Prepares a row of the songs sheet for playing: draws its random items and fills the board.
public partial class SongPlayer
{
    /// <summary>The characters in the list of a random-item selector.</summary>
    private const string SelectorCharacters = "0123456789-| ]";

    /// <summary>Resolves the row's random items and gives the board the pictures of its first parameter.</summary>
    public static void SetSelectionItems(SelectionUI masterSelectionUI, SongVariantData songVariantData, List<FMODParameterInfo> fmodParameterInfo)
    {
        EnsureValidParameters(songVariantData, fmodParameterInfo);
        foreach (var (slot, name) in songVariantData.Parameters[0].AssetKeys.Index())
        {
            Assert.True(Enum.TryParse<Pictures>(name, ignoreCase: true, out var picture), "key ({0}) is null!", name);
            masterSelectionUI.Items[slot] = picture;
        }

        masterSelectionUI.ItemType = typeof(Texture);
    }

    /// <summary>Replaces each random-item selector of the row with one of the options that it allows.</summary>
    public static void EnsureValidParameters(SongVariantData songVariantData, List<FMODParameterInfo> fmodParameterInfo)
    {
        foreach (var parameter in songVariantData.Parameters)
        {
            var options = fmodParameterInfo.Find(info => info.FMODParameterName == parameter.Name)?.FMODOptions;
            for (var slot = 0; slot < parameter.Items.Length; slot++)
                ResolveItem(parameter, slot, options);
        }
    }

    /// <summary>
    /// Returns the option indices, from 0, that a selector allows: all for "*", or for "*[1-3|5]" those of the first three options and the fifth.
    /// </summary>
    public static List<int> GetPossibleItemIndices(string vocabItem, int optionsCount)
    {
        if (vocabItem is not [_, '[', ..])
            return [.. Enumerable.Range(0, optionsCount)];

        var list = vocabItem[2..];
        var end = list.IndexOf(']');
        if (end >= 0)
            list = list[..(end + 1)];
        if (list.AsSpan().IndexOfAnyExcept(SelectorCharacters) is >= 0 and var wrong)
            throw new FormatException("Incorrect Random Item Identifier Specified: " + list[wrong]);
        // Each entry ends with "|" or "]", so the text after the last of these characters does not count.
        var entries = list.Replace(" ", "").Split('|', ']')[..^1];
        var indices = new List<int>();
        foreach (var entry in entries.Where(static entry => entry.Length > 0))
        {
            var ends = entry.Split('-');
            AddRange(indices, NumberIn(ends[0]), NumberIn(ends[^1]), optionsCount, vocabItem);
        }

        return indices.Count > 0 ? indices : throw new FormatException("Failed to find valid parameters for random data: " + vocabItem);
    }

    private static int NumberIn(string text) => text.Length == 0 ? 0 : int.Parse(text, CultureInfo.InvariantCulture);

    private static void AddRange(List<int> indices, int first, int last, int optionsCount, string selector)
    {
        if (Math.Min(first, last) < 1)
            throw new FormatException($"You have specified a random item id of zero or below: {selector}. Indices are 1-based. ");
        if (Math.Max(first, last) > optionsCount)
            throw new FormatException("You have specified a random item id greater than the amount of options available: " + selector);
        if (last < first)
            throw new FormatException("Specified an invalid range! The second id in a range must be greater than the first: " + selector);
        indices.AddRange([.. Enumerable.Range(first - 1, last - first + 1).Except(indices)]);
    }

    private static void ResolveItem(SongVariantData.Parameter parameter, int slot, List<Pair<string, string>>? options)
    {
        var item = parameter.Items[slot];
        if (!item.StartsWith(SongVariantData.RandomItemMark))
        {
            SongsLogger.Log("Couldn't find random items in vocab: " + item);
            return;
        }

        Assert.True(options is { Count: > 0 }, "The parameter {0} has no options to draw {1} from.", parameter.Name, item);
        var candidates = GetPossibleItemIndices(item, options.Count);
        SongsLogger.Log("Potential Items:");
        candidates.ForEach(static index => SongsLogger.Log(index));
        var option = options[Rand.RandomItem(candidates)];
        parameter.Items[slot] = option.A;
        parameter.AssetKeys[slot] = option.B;
    }
}
