/*
 * Checks how song documents are loaded, saved, sorted and edited, using one small farm document.
 * The constructor loads it into the shared SongsDocuments store and keeps the instance, which
 * later tests compare with what the store holds after another load. Further tests edit the
 * document's sequence directly, and the last one replaces variable references in plain text.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Activities.Songs.Shows.Documents;
using Newtonsoft.Json.Linq;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.Shows;

/// <summary>Tests of reading, writing and editing song documents.</summary>
public sealed class SongsDocumentTests : FlowTestBase
{
    /// <summary>
    /// Loose on purpose in its types and letter case: numbers and bools as strings, a lower-case
    /// action type, a number as an asset and an unknown variable type. The groups are stored with
    /// section B before A, which gives sorting something to do, and the second group has no nodes.
    /// </summary>
    private const string FarmJson = """
        { "any key": {
          "name": "Farm", "directory": "Songs", "song": "Client.FMOD.Banks.OldMacdonald.bgm.Songs.bgm_OldMacdonald",
          "sequence": [
            { "id": "00000000-0000-0000-0000-000000000001", "name": "late", "section": "B", "timeline": "0.3", "repeat": "TRUE", "script": "x = 1", "nodes": [
              { "id": "00000000-0000-0000-0000-000000000011", "group_id": "00000000-0000-0000-0000-000000000001",
                "physical_id": "00000000-0000-0000-0000-000000000021", "action": { "type": "setposition", "param": { "x": 1.5, "y": "2", "z": 0 } } },
              { "id": "00000000-0000-0000-0000-000000000012", "group_id": "00000000-0000-0000-0000-000000000001",
                "physical_id": "00000000-0000-0000-0000-000000000021",
                "action": { "type": "SetParent", "param": { "parent": "00000000-0000-0000-0000-000000000022", "bone": "root" } } } ] },
            { "id": "00000000-0000-0000-0000-000000000002", "name": "early", "section": "A", "timeline": 9, "nodes": [] } ],
          "physicals": [
            { "id": "00000000-0000-0000-0000-000000000021", "name": "Hat", "type": "generic", "asset": 7 },
            { "id": "00000000-0000-0000-0000-000000000022", "name": "Kid", "type": "Student", "asset": "tom" } ],
          "variables": [ { "name": "item1", "type": "unheard of", "default_value": "Cow", "locked": "False" } ] } }
        """;

    private readonly SongsDocument _document;

    public SongsDocumentTests()
    {
        // The document is found by its "name" member, not by the key around it, which is why "any
        // key" works.
        SongsDocuments.Load(StringUtility.ToStream(FarmJson));
        _document = SongsDocuments.GetByName("Farm")!;
    }

    [Fact]
    public void SongsDocumentReadsOptionalAndLooselyWrittenMembers()
    {
        Assert.Null(_document.Validate());
        // The first group has a script and repeats, so it shows both tags. The second has neither
        // and shows an empty text.
        Assert.Equal(["[S] [R] ", ""], _document.Sequence.Groups.Select(static group => group.Remarks));
        Assert.Equal(["x=1.5, y=2, z=0", "parent=Kid, bone=root"], _document.Sequence.Groups[0].Nodes.Select(node => node.Action.DisplayParam(_document)));
        // The asset 7 of the generic object has nothing to display, while "tom" is resolved to the
        // full name of an actor.
        Assert.Equal([null, "Client.Stories.ActorNames.Tom"], _document.Physicals.Nodes.Select(static node => node.DisplayParam()));
        // The JSON declares one variable, yet the list holds eight, with the declared item1 at
        // index 1 and its default value kept.
        Assert.Equal(8, _document.Variables.Nodes.Count);
        Assert.Equal("Cow", _document.Variables.Nodes[1].DefaultValue);
    }

    [Fact]
    public void SongsDocumentListsTheParametersAndMarkersOfItsMusic()
    {
        Assert.Contains("Animal Type", _document.FMODParameters);
        // The JSON lists no markers or parameters, so both must come from the music that its
        // "song" member names.
        Assert.Equal(4, _document.Markers.Count);
    }

    [Fact]
    public void SongsDocumentIsReadBackAsSaved()
    {
        using var stream = new MemoryStream();
        SongsDocuments.Save(stream, [KeyValuePair.Create(_document.Name, _document)]);
        // Saving leaves the stream at its end, so without this step the load would find nothing to
        // read.
        stream.Position = 0;
        SongsDocuments.Load(stream);
        // A different instance proves that the document was really read again. Otherwise the
        // comparison below would compare it with itself.
        Assert.NotSame(_document, SongsDocuments.GetByName("Farm"));
        Assert.True(JToken.DeepEquals(_document.ToObject(), SongsDocuments.GetByName("Farm")!.ToObject()));
    }

    [Theory]
    [InlineData("\"directory\": \"Songs\",", "")]
    [InlineData("\"timeline\": 9", "\"timeline\": \"soon\"")]
    [InlineData("setposition", "3")]
    [InlineData("\"nodes\": []", "\"nodes\": {}")]
    public void SongsDocumentsKeepTheirContentWhenAFileIsInvalid(string good, string bad)
    {
        // Each case spoils one fragment: a required member is missing, a time is no number, an
        // action type is numeric, or an object stands where a list belongs. If a fragment no
        // longer occurred in FarmJson, the text would stay valid and the next assertion would fail
        // on a null error.
        var error = Record.Exception(() => SongsDocuments.Load(StringUtility.ToStream(FarmJson.Replace(good, bad))));
        Assert.True(error is FormatException or InvalidCastException, $"{error}");
        // The same instance must still be there, so a load may not replace the stored documents
        // before the whole text has been read.
        Assert.Same(_document, SongsDocuments.GetByName("Farm"));
    }

    [Fact]
    public void SongsDocumentsIgnoreTextThatIsNotJson()
    {
        // Broken JSON is reported by the return value, unlike valid JSON with wrong content, which
        // throws.
        Assert.False(SongsDocuments.Load(StringUtility.ToStream("{ broken")));
        Assert.Equal(["Farm"], SongsDocuments.DocumentNames);
    }

    [Fact]
    public void SongsDocumentSortsBySectionAndThenByActionType()
    {
        // Null at first, because the last group, "early", has no nodes. Sorting moves it to the
        // front, which makes "late" the last group, and puts SetPosition behind SetParent within
        // it.
        Assert.Null(_document.Sequence.GetLastNode());
        _document.SortSequences();
        Assert.Equal("early", _document.Sequence.GetFirstGroup()!.Name);
        Assert.Equal(ActionNodeType.SetPosition, _document.Sequence.GetLastNode()!.Action.Type);
    }

    [Fact]
    public void SongsDocumentNodesMoveBetweenGroupsAndAreRemovedWithTheirPhysical()
    {
        var sequence = _document.Sequence;
        var node = sequence.Groups[0].Nodes[0];
        // Changing the id alone does not move the node. Upsert takes it out of the old group and
        // adds it to the new one.
        node.GroupId = sequence.Groups[1].Id;
        sequence.Upsert(node);
        // The remaining SetParent node acts on the hat and names the kid only as its parent, so
        // removal has to look at action parameters as well as targets. The moved node does not
        // mention the kid and survives until the hat is removed.
        sequence.RemoveAllAssociated(_document.Physicals.GetNode("Kid")!);
        Assert.Empty(sequence.Groups[0].Nodes);
        Assert.Same(node, sequence.GetLastNode());
        sequence.RemoveAllAssociated(_document.Physicals.GetNode("Hat")!);
        Assert.Null(sequence.GetLastNode());
    }

    [Fact]
    public void SongsDocumentRefusesANodeOfAnUnknownGroup()
    {
        var sequence = _document.Sequence;
        var node = sequence.Groups[0].Nodes[0];
        // Neither group of the document has this id, so the node has nowhere to go.
        node.GroupId = Guid.Empty;
        Assert.Equal("Tried to add node into non-exist group!", Assert.Throws<InvalidOperationException>(() => sequence.Upsert(node)).Message);
    }

    [Theory]
    [InlineData("Hello ${item0}, ${item0}", "Hello Cat, Cat")]
    [InlineData("${item${n}}", "Cat")]
    [InlineData("${item9}", "Variable item9 does not exist!")]
    [InlineData("5$", "For some reason, it failed to disclose a variable name from \"5$\"")]
    [InlineData("${loop}", "For some reason, it failed to disclose a variable name from \"${loop}\"")]
    public void VariableNodeReplacesReferencesOrReportsUnknownOnes(string text, string expected)
    {
        // References are replaced from the inside out: "${item${n}}" becomes "${item0}", then
        // "cat", and is capitalised to "Cat". The variable loop refers to itself and must end in
        // an error, not in endless replacing.
        var variables = new Dictionary<string, object?> { ["item0"] = "cat", ["n"] = 0f, ["loop"] = "${loop}" };
        var error = Record.Exception(() => VariableNode.InjectVariableValue(ref text, variables, captialize: true));
        // The text was changed through the ref argument, so it holds the result when no error was
        // thrown.
        Assert.Equal(expected, error?.Message ?? text);
    }
}
