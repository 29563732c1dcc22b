using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace Backend;

/// <summary>The words of the curriculum with their levels. Accounts contain only the ids of words.</summary>
internal static class ReportWords
{
    /// <summary>The namespace of the ids that the content builder derives from names.</summary>
    private static readonly Guid Namespace = new("5b0f6d1e-7c43-4f0a-9a1e-3d9c2b84e6a7");

    private static readonly Lazy<IReadOnlyList<(string Level, string Word, string Id)>> Words = new(Read);

    /// <summary>All words that belong to a level, in the order in which they are learnt.</summary>
    public static IReadOnlyList<(string Level, string Word, string Id)> All => Words.Value;

    private static List<(string Level, string Word, string Id)> Read()
    {
        using var stream = typeof(ReportWords).Assembly.GetManifestResourceStream("Words")!;
        using var reader = new StreamReader(stream);
        var fixedIds = AccountTemplate.FixedWordIds;
        return reader.ReadToEnd().Split('\n')
            .Where(static line => line.Length > 0 && line[0] != '#')
            .Select((line, index) => (Cells: line.Split('\t'), FixedId: fixedIds.ElementAtOrDefault(index)))
            .Where(static word => word.Cells[0].Length > 0)
            .Select(static word => (word.Cells[0], word.Cells[2], word.FixedId ?? IdOf(word.Cells[2])))
            .ToList();
    }

    /// <summary>Returns the id of a word's document, which is a name-based GUID of version 5.</summary>
    private static string IdOf(string word)
    {
        byte[] name = [.. Namespace.ToByteArray(bigEndian: true), .. Encoding.UTF8.GetBytes("curriculum/CurriculumWordDocument/" + word)];
        var hash = SHA1.HashData(name);
        // These bits of a GUID state its version and its variant.
        hash[6] = (byte)((hash[6] & 0x0F) | 0x50);
        hash[8] = (byte)((hash[8] & 0x3F) | 0x80);
        return new Guid(hash.AsSpan(0, 16), bigEndian: true).ToString();
    }
}
