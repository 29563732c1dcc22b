/*
 * Checks what CompositionCheck reports when templates, scenes and area records do not fit the
 * tables or each other. Each test writes small tables and assets into its own content folder,
 * builds them with AssetStep and CompositionCheck, and compares the problems as text. Tests that
 * are not about layouts write an empty layout table, so that only the rule in question can fail.
 * The line breaks in the raw strings matter, because the expected messages contain line numbers.
 */
using System.Linq;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests the problems that the content build reports in templates, scenes and area records.</summary>
public sealed class CompositionCheckTests : FlowTestBase
{
    /// <summary>
    /// The sources of the first test miss these demands in different ways: Footer/No and the root
    /// Grid do not exist, and Canvas/Start exists but is no button.
    /// </summary>
    private const string Layouts = """
        { "kinds": [ { "kind": "object" }, { "kind": "button", "rect": true }, { "kind": "text", "rect": true } ],
          "insertions": [],
          "layouts": [
            { "class": "Client.Layouts.AskLayout", "of": "template", "template": "Ask", "folder": "Popups", "needed": true, "properties": [
              { "name": "Yes", "kind": "button", "path": "Footer/Yes" }, { "name": "No", "kind": "button", "path": "Footer/No" },
              { "name": "Title", "kind": "text", "path": "Title" } ] },
            { "class": "Client.Layouts.GameLayout", "of": "scene", "scene": "Game", "roots": ["Canvas", "Grid"], "needed": true, "properties": [
              { "name": "Start", "kind": "button", "root": "Canvas", "path": "Start" } ] } ] }
        """;

    /// <summary>
    /// With no layout classes to satisfy, the small scenes of the other tests can leave out roots
    /// and buttons without causing problems.
    /// </summary>
    private const string NoLayouts = """{ "kinds": [], "insertions": [], "layouts": [] }""";

    private const string Keys = """
        { "enumerations": [], "paths": [], "scenes": [ { "scene": "Game", "folder": "Games" } ] }
        """;

    private readonly ContentFolder _content;

    /// <summary>
    /// xUnit creates a new instance for each test and each row of a theory, so no case sees the
    /// sources of another.
    /// </summary>
    public CompositionCheckTests() => _content = Own(new ContentFolder());

    [Fact]
    public void CompositionCheckNamesFileAndLineOfEachProblem()
    {
        _content.Write("tables/layouts.json", Layouts);
        _content.Write("tables/asset-keys.json", Keys);
        _content.Write("assets/Popups/Ask.template.json", """
            { "children": [
              { "name": "Title", "components": [ { "type": "UiText", "font": "No/Such" } ] },
              { "name": "Footer", "children": [
                { "name": "Yes", "components": [ { "type": "UiButton", "colour": "#FFFFFF" } ] },
                { "name": "Nope" } ] } ] }
            """);
        _content.Write("assets/Games/Game.scene.json", """
            { "roots": [
              { "name": "Canvas", "children": [
                { "name": "Start" },
                { "name": "Hint", "components": [ { "type": "TeacherDashboardText", "styleType": "Custom", "localisationKey": "Tap" } ] } ] } ] }
            """);
        // The order counts in this comparison: problems come sorted by file and then by line, not
        // in the order in which the sources were written.
        Assert.Equal(
            [
                "content/assets/Games/Game.scene.json(1): Grid: the layout class needs this object",
                "content/assets/Games/Game.scene.json(3): Canvas/Start: the layout class needs a UiButton here",
                "content/assets/Games/Game.scene.json(4): Canvas/Hint: \"Tap\" needs a text with a named style",
                "content/assets/Popups/Ask.template.json(2): there is no Font at \"No/Such\"",
                "content/assets/Popups/Ask.template.json(3): Footer/No: the layout class needs this object",
                "content/assets/Popups/Ask.template.json(4): Footer/Yes: nobody can touch this UiButton: nothing in it takes the pointer",
                "content/assets/Popups/Ask.template.json(4): UiButton has no \"colour\"",
            ],
            _content.Build(new AssetStep(), new CompositionCheck()).Problems.Select(static problem => problem.ToString()));
    }

    [Fact]
    public void CompositionCheckReportsTwoScenesOfOneName()
    {
        _content.Write("tables/layouts.json", NoLayouts);
        _content.Write("tables/asset-keys.json", Keys);
        _content.Write("assets/Games/Game.scene.json", """{ "roots": [] }""");
        // The table names the folder Games, yet a scene of the same name in another folder still
        // counts. The problem belongs to the table, not to either scene.
        _content.Write("assets/Old/Game.scene.json", """{ "roots": [] }""");

        var problem = Assert.Single(_content.Build(new AssetStep(), new CompositionCheck()).Problems);

        Assert.Equal("content/tables/asset-keys.json: Game: there are 2 scenes of that name", problem.ToString());
    }

    /// <summary>The yard has a wall across it. The interaction point of the bench lies before, behind or inside the wall, or the bench is missing.</summary>
    [Theory]
    [InlineData("Yard/Things.Bench", "2 0 -2", null)]
    [InlineData("Yard/Things.Bench", "2 0 3", "its interaction point is cut off from the doors")]
    [InlineData("Yard/Things.Bench", "2 0 0", "its interaction point is off the ground")]
    [InlineData("Yard/Things.Table", "2 0 -2", "no object of the scene has its GUID")]
    public void CompositionCheckReportsRecordsThatDoNotFitTheirScene(string guid, string bench, string? problem)
    {
        _content.Write("tables/layouts.json", NoLayouts);
        _content.Write("tables/asset-keys.json", """{ "enumerations": [], "paths": [], "scenes": [] }""");
        _content.Write("world-data/Yard/order.json", "{}");
        WriteRecord("Things", "EditorObject");
        // Both points of the door lie at negative z, on the near side of the wall, so only that
        // side can be reached from it.
        WriteRecord("Gate", "EditorObjectTriggerDoorWay", "ParentObject : Things", "InteractionPoint : 0 0 -4", "ExitPoint : 0 0 -2");
        // The record refers to the GUID derived from this name in all cases. The scene uses the
        // name from the test data, so "Yard/Things.Table" leaves the record without its object.
        var benchGuid = NameGuid.From("Yard/Things.Bench");
        WriteRecord("Bench", "NewInteractiveEditorObject", "ParentObject : Things", $"InteractionPoint : {bench}", $"SceneObjRef : {benchGuid}");
        // The ground spans -5 to 5 in x and z. The hole spans z from -1 to 1 and is wider than the
        // ground, so no way leads round it. A bench at z = -2 shares the door's half, z = 3 is cut
        // off, and z = 0 is in the hole.
        _content.Write("assets/Areas/Yard.scene.json", $$"""
            { "roots": [ { "name": "Bench", "guid": "{{guid}}" }, { "name": "Ground", "components": [
              { "type": "WalkableGround", "areas": { "Area": [[[-5, -5], [5, -5], [5, 5], [-5, 5]]] }, "holes": [[[-6, -1], [6, -1], [6, 1], [-6, 1]]] } ] } ] }
            """);
        // A null problem stands for a record that fits. Otherwise exactly one problem is expected,
        // named after the record's parent and its own name.
        string[] expected = problem == null ? [] : [$"content/world-data/Yard/Bench.txt: Things.Bench: {problem}"];
        Assert.Equal(expected, _content.Build(new AssetStep(), new CompositionCheck()).Problems.Select(static problem => problem.ToString()));
    }

    /// <summary>
    /// The record sits at the origin without rotation or scaling, so its points mean the same in
    /// local and world coordinates. The entries of the caller follow these common lines.
    /// </summary>
    private void WriteRecord(string name, string kind, params string[] entries) => _content.Write(
        $"world-data/Yard/{name}.txt",
        string.Join('\n', [$"Type : {kind}", $"Name : \"{name}\"", "Position : 0 0 0", "Rotation : 0 0 0 1", "LocalScale : 1 1 1", .. entries]));
}
