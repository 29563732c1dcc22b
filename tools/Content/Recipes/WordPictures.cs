using System;
using System.Collections.Generic;
using System.IO;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds the picture of a word.</summary>
internal sealed class WordPictures
{
    /// <summary>The folders with the pictures of the lessons' words, and with those that are only decoration.</summary>
    private static readonly string[] Folders = [PictureSources.Words, PictureSources.Things];

    /// <summary>Shorter words of a name, such as "on", say nothing about its picture.</summary>
    private const int MinPartLength = 3;

    private readonly Dictionary<string, string> _byWord = new(StringComparer.OrdinalIgnoreCase);

    public WordPictures(ContentContext context)
    {
        foreach (var folder in Folders)
        {
            foreach (var file in context.List(AssetFiles.Folder + folder))
            {
                var name = Path.GetFileNameWithoutExtension(file);
                _byWord.TryAdd(string.Concat(Names.Words(name)), folder + name);
            }
        }
    }

    /// <summary>The picture of a name, or of the last word in it that has one; null if there is none.</summary>
    public string? Find(string name)
    {
        var words = Names.Words(name);
        if (Match(string.Concat(words)) is { } whole)
            return whole;
        for (var i = words.Count - 1; i >= 0; i--)
        {
            if (words[i].Length >= MinPartLength && Match(words[i]) is { } part)
                return part;
        }

        return null;
    }

    /// <summary>The picture of exactly this word or, for a plural, of its singular.</summary>
    public string? Match(string word) =>
        _byWord.GetValueOrDefault(word) ?? (word.EndsWith('s') ? _byWord.GetValueOrDefault(word[..^1]) : null);
}
