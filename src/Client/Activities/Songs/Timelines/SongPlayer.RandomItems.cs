using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Selection;
using Client.Assets.Activities.Common.Content;
using GameEngine;
using Tech.General;

namespace Client.Activities.Songs.Timelines;

// Prepares a row of the songs sheet for playing: draws its random items and fills the board.
public partial class SongPlayer
{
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

    /// <summary>The option indices that a selector allows: all for "*", or those listed from 1 as in "*[1-3|5]".</summary>
    public static List<int> GetPossibleItemIndices(string vocabItem, int optionsCount)
    {
        if (vocabItem is not [_, '[', ..])
            return [.. Enumerable.Range(0, optionsCount)];

        var indices = new List<int>();
        int? first = null;
        int? last = null;
        var isRange = false;
        foreach (var character in vocabItem.Skip(2))
        {
            switch (character)
            {
                case ' ':
                    break;
                case '-':
                    isRange = true;
                    break;
                case >= '0' and <= '9':
                    if (isRange)
                        last = AppendDigit(last, character);
                    else
                        first = AppendDigit(first, character);
                    break;
                case '|' or ']':
                    if (first != null || isRange)
                        AddRange(indices, first ?? 0, (isRange ? last : first) ?? 0, optionsCount, vocabItem);
                    first = last = null;
                    isRange = false;
                    break;
                default:
                    throw new FormatException("Incorrect Random Item Identifier Specified: " + character);
            }

            if (character == ']')
                break;
        }

        return indices.Count > 0 ? indices : throw new FormatException("Failed to find valid parameters for random data: " + vocabItem);
    }

    private static int AppendDigit(int? number, char digit) => checked((number ?? 0) * 10 + (digit - '0'));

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
