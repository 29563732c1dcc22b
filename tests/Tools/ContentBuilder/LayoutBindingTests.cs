/*
 * Builds a pack from the project's content, then creates each layout class listed in layouts.json
 * on the scene or template it belongs to. Build prepares the pack, PathsOf turns an entry of the
 * table into content paths, and Bind constructs the class by reflection and looks for empty
 * properties. Layouts that are inserted into a larger scene or template are bound to the object at
 * their path inside it. Bind adds what fails to one shared list, which is asserted at the end.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tests.Support;
using WrenfoldTools.Books;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;
using WrenfoldTools.Models;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests that the layout classes find the objects they bind in the templates and scenes that the content builder makes.</summary>
public sealed class LayoutBindingTests : FlowTestBase
{
    private readonly string _folder;
    /// <summary>
    /// Filled by Bind, so that one broken layout does not hide the others.
    /// </summary>
    private readonly List<string> _faults = [];

    public LayoutBindingTests() => _folder = Own(new TemporaryFolder()).Path;

    [Fact]
    public void EveryLayoutClassFindsItsObjectsInTheBuiltContent()
    {
        var table = JObject.Parse(File.ReadAllText(ProjectFolder.PathOf("content/tables/layouts.json")));
        var keys = KeyTable.Parse(File.ReadAllText(ProjectFolder.PathOf($"content/{KeyTable.File}")));
        // Build runs before the host starts, and changes the table: it marks the template layouts
        // as needed. The loops below read the changed table.
        using var host = TestHost.Start(new EngineOptions { Packs = [Build(table)] });

        var layouts = table["layouts"]!.ToDictionary(static layout => (string)layout["class"]!);
        foreach (var (name, layout) in layouts)
        {
            foreach (var path in PathsOf(layout, keys))
                Bind(name, (string)layout["of"]! == "scene" ? SceneAt(path) : TemplateAt(path), path);
        }

        foreach (var part in table["insertions"]!)
        {
            var whole = layouts[(string)part["into"]!];
            // The first path stands for all places of the whole. First throws if the whole has no
            // path, which ends the test at once.
            var path = PathsOf(whole, keys).First();
            // An insertion with a "root" lies in a scene, below the root object of that name.
            // Without one, the whole is a template.
            var root = (string?)part["root"] is { } name ? SceneAt(path)?.Roots.First(candidate => candidate.Name == name) : TemplateAt(path);
            var target = root?.Find((string)part["path"]!);
            // A target that was not found is passed on as null, which Bind records as a fault.
            Bind((string)part["layout"]!, part["firstChild"] != null ? target?.Transform.Children[0].SceneObject : target, $"{path}: {part["path"]}");
        }

        Assert.True(_faults.Count == 0, string.Join("\n", _faults));
    }

    [Fact]
    public void LayoutClassNamesTheChildThatIsMissing()
    {
        using var host = TestHost.Start(new EngineOptions());

        var error = Assert.Throws<InvalidOperationException>(static () => new PhonemeSlotLayout(new SceneObject("Slot")));

        Assert.Contains("\"Slot\" has no child \"YellowBGRenderer\"", error.Message);
    }

    /// <summary>
    /// The order of the cases matters: a template with keys has the path of each key, and only one
    /// without keys falls through to its folder and name, such as "Folder/Name". A scene that is
    /// not needed gives no paths.
    /// </summary>
    private static IEnumerable<string> PathsOf(JToken layout, KeyTable keys) => (string)layout["of"]! switch
    {
        "scene" when (bool)layout["needed"]! =>
            keys.Scenes.Where(scene => scene.Scene == (string)layout["scene"]!).Select(static scene => scene.Path),
        "template" when layout["keys"] is JArray { Count: > 0 } named => named.Select(key => keys.ByKey[(string)key!].Path),
        "template" => [$"{layout["folder"]}/{layout["template"]}"],
        // Part of another template (see the insertions), or a layout class that the program never creates.
        _ => [],
    };

    private static Scene? SceneAt(string path) => ContentPack.Load<SceneTemplate>(path)?.Preview();

    private static SceneObject? TemplateAt(string path) => ContentPack.Load<ObjectTemplate>(path)?.Instantiate();

    /// <summary>Builds the scenes that the program loads, and all templates, even those whose layouts it does not use yet.</summary>
    private string Build(JObject table)
    {
        // The sources become a folder of symbolic links to the real content, in which only
        // "tables" is a real folder and layouts.json a real file. The changed table can thus be
        // written without touching the project.
        var content = ProjectFolder.PathOf("content");
        var sources = Path.Combine(_folder, "content");
        Directory.CreateDirectory(Path.Combine(sources, "tables"));
        foreach (var entry in Directory.EnumerateFileSystemEntries(content).Concat(Directory.EnumerateFileSystemEntries(Path.Combine(content, "tables"))))
        {
            // "tables" must not be linked, since writing layouts.json through the link would
            // change the project's own file.
            if (Path.GetFileName(entry) is not ("tables" or "layouts.json"))
                Directory.CreateSymbolicLink(Path.Combine(sources, Path.GetRelativePath(content, entry)), entry);
        }

        // Changes the caller's table as well as the file written from it.
        foreach (var layout in table["layouts"]!.Where(static layout => (string)layout["of"]! == "template"))
            layout["needed"] = true;
        File.WriteAllText(Path.Combine(sources, "tables/layouts.json"), table.ToString());

        var options = new ContentOptions
        {
            Sources = sources,
            Output = _folder,
            Steps = [new TemplateRecipes(), new AreaRecipes(), new BookSourceStep(), new FigureStep(), new AssetStep()],
        };
        Assert.Empty(ContentBuild.Run(options).Problems);
        return options.PackFile;
    }

    private void Bind(string layout, object? root, string location)
    {
        try
        {
            var type = typeof(WrenfoldApp).Assembly.GetType(layout, throwOnError: true)!;
            // Throwing inside the try block turns a missing object into a fault with its location,
            // like a failing constructor.
            var bound = Activator.CreateInstance(type, root ?? throw new FileNotFoundException("The object to bind does not exist."))!;
            // The query is lazy and runs in AddRange, still inside the try block, so a getter that
            // throws is recorded too.
            var empty = type.GetProperties().Where(property => IsEmpty(property.GetValue(bound)));
            _faults.AddRange(empty.Select(property => $"{layout}.{property.Name} is empty at {location}"));
        }
        catch (Exception exception)
        {
            // Activator wraps an exception from the constructor in another one. GetBaseException
            // gets the one that names the missing object.
            _faults.Add($"{layout} at {location}: {exception.GetBaseException()}");
        }
    }

    /// <summary>
    /// A list counts as empty if one of its entries is null, as in [a, null]. A list without
    /// entries does not.
    /// </summary>
    private static bool IsEmpty(object? value) =>
        value is null || (value is IEnumerable list and not string && list.Cast<object?>().Any(static entry => entry == null));
}
