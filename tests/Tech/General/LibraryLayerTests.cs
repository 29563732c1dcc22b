/*
 * Reads the C# sources under src as text and fails if a library folder uses a type that a client
 * folder declares. DeclaredTypes first collects the client types by namespace. ClientTypesIn then
 * takes the namespaces that a library file can see and keeps those of their types whose names
 * occur in the file as whole words. Each use becomes a text such as "path uses type", which is
 * compared with the list of exceptions.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Tests.Support;
using Xunit;

namespace Tests.General;

/// <summary>The libraries may not depend on the client, although most of them are compiled together with it.</summary>
/// <remarks>The test finds only types that are used by their simple names, and not the generated enumerations of sound events.</remarks>
public sealed partial class LibraryLayerTests
{
    private static readonly string[] Libraries = ["Tech", "Velmont", "GameWorld", "Tools"];

    private static readonly string[] ClientFolders = ["Client", "EngineClient"];

    /// <summary>The generated table of all sound events is the only client type that a library uses.</summary>
    private static readonly string[] Exceptions =
    [
        "Tech/FMOD/FMODController.cs uses FMODSoundBanks",
        "Tech/FMOD/FMODEvent.cs uses FMODSoundBanks",
    ];

    [Fact]
    public void LibrariesDoNotUseClientTypes()
    {
        // A lookup holds many types for one namespace and gives an empty sequence for a namespace
        // without client types, so no check is needed before reading it.
        var clientTypes = ClientFolders.SelectMany(SourceFiles).SelectMany(static file => DeclaredTypes(file.Code))
            .ToLookup(static type => type.Namespace, static type => type.Name);
        var uses = Libraries.SelectMany(SourceFiles)
            .SelectMany(file => ClientTypesIn(file.Code, clientTypes).Select(type => $"{file.Path} uses {type}"))
            .ToList();

        // Checked first, so that a new use fails with advice and a list of only the additional
        // entries.
        var additional = uses.Except(Exceptions).ToList();
        Assert.True(
            additional.Count == 0,
            "A library may not use a type from src/Client. Let the client pass the value or a callback, or move the class into the client:\n"
            + string.Join('\n', additional));
        // Also fails if an exception is no longer used, so its entry has to be removed. The uses
        // are sorted, so the list of exceptions must be sorted too.
        Assert.Equal(Exceptions, uses.Order());
    }

    private static IEnumerable<(string Path, string Code)> SourceFiles(string folder)
    {
        var source = ProjectFolder.PathOf("src");
        // Paths get forward slashes so that they match the exceptions on Windows as well. Comments
        // are removed because naming a type there is no use of it.
        return Directory.EnumerateFiles(Path.Combine(source, folder), "*.cs", SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(source, file).Replace('\\', '/'), Comment().Replace(File.ReadAllText(file), "")));
    }

    private static IEnumerable<(string Namespace, string Name)> DeclaredTypes(string code) =>
        TypeDeclaration().Matches(code).Select(match => (NamespaceOf(code), match.Groups["Name"].Value));

    private static IEnumerable<string> ClientTypesIn(string code, ILookup<string, string> clientTypes)
    {
        // Without the using lines, parts of an imported namespace would count as words and could
        // match a type of the same name.
        var words = Word().Matches(UsingDirective().Replace(code, "")).Select(static match => match.Value).ToHashSet();
        // A namespace can be both imported and enclosing, so Distinct prevents a type from being
        // reported twice.
        return VisibleNamespaces(code).SelectMany(name => clientTypes[name]).Distinct().Where(words.Contains);
    }

    /// <summary>Returns the imported namespaces, the file's own one and all that enclose it.</summary>
    private static IEnumerable<string> VisibleNamespaces(string code)
    {
        // For the namespace A.B this adds "A" and "A.B", and the final "" stands for the global
        // namespace, which is visible everywhere.
        var own = NamespaceOf(code).Split('.');
        return UsingDirective().Matches(code).Select(static match => match.Groups["Name"].Value)
            .Concat(Enumerable.Range(1, own.Length).Select(count => string.Join('.', own.Take(count))))
            .Append("");
    }

    /// <summary>
    /// If nothing matches, the group is empty, which gives "" for the global namespace.
    /// </summary>
    private static string NamespaceOf(string code) => NamespaceDeclaration().Match(code).Groups["Name"].Value;

    [GeneratedRegex("//.*")]
    private static partial Regex Comment();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>
    /// Matches plain imports only; a static import or an alias has a space or an equals sign before
    /// the semicolon.
    /// </summary>
    [GeneratedRegex(@"^using (?<Name>[\w.]+);", RegexOptions.Multiline)]
    private static partial Regex UsingDirective();

    [GeneratedRegex(@"^namespace (?<Name>[\w.]+)", RegexOptions.Multiline)]
    private static partial Regex NamespaceDeclaration();

    /// <summary>
    /// Matches at the start of a line only, so indented nested types are left out. For a delegate,
    /// \S+ skips the return type to reach the name.
    /// </summary>
    [GeneratedRegex(@"^(public|internal)[\w ]* (class|struct|interface|enum|record|delegate \S+) (?<Name>\w+)", RegexOptions.Multiline)]
    private static partial Regex TypeDeclaration();
}
