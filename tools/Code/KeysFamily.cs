using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Writes the enumerations by which the program names its assets.</summary>
public sealed class KeysFamily : CodeFamily
{
    private const string NarratorFolder = "Activities/VoiceOver/Narrator";

    public override string Name => "keys";

    public override int Order => 0;

    public override void Generate(CodeOutput output)
    {
        foreach (var enumeration in output.Table<KeyTable>("asset-keys.json").Enumerations)
        {
            var type = enumeration.Type ?? enumeration.ProposedType!;
            output.Write("Client/Assets", type, [], writer =>
            {
                writer.WriteLine($"namespace {CodeText.Namespace(type)};");
                writer.WriteLine();
                writer.WriteLine($"public enum {CodeText.ShortName(type)}");
                writer.WriteOpeningBrace();
                foreach (var member in Members(enumeration, output))
                    writer.WriteLine(member, ",");
                writer.WriteClosingBrace();
            });
        }
    }

    /// <summary>The members of the table in their order; an open enumeration also takes the files of its folder.</summary>
    private static IEnumerable<string> Members(KeyEnumeration enumeration, CodeOutput output)
    {
        var members = enumeration.Members.Select(static member => member.Member).ToList();
        if (enumeration.Complete || enumeration.Folder == null)
            return members;
        var known = new HashSet<string>(members, StringComparer.Ordinal);
        foreach (var file in output.ContentFiles("assets/" + enumeration.Folder))
        {
            // "Squirrel.model.json" and "red-apple.svg": the name ends at the first dot, but at a leading one.
            var name = AssetHelper.SanitizeMemberName(file[..file.IndexOf('.', 1)]);
            if (known.Add(name))
                members.Add(name);
        }

        // The narrator says every word.
        if (enumeration.Folder == NarratorFolder)
            members.AddRange(output.ContentLines("words.tsv").Select(static line => AssetHelper.SanitizeMemberName(line.Split('\t')[2])).Where(known.Add));
        return members;
    }

    private sealed record KeyTable(IReadOnlyList<KeyEnumeration> Enumerations);

    private sealed record KeyEnumeration(
        string? Type, string? ProposedType, string? Folder, bool Complete, IReadOnlyList<KeyMember> Members);

    private sealed record KeyMember(string Member);
}
