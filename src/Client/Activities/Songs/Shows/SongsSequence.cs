using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Legacy.Data;
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Shows.Documents;
using Client.Assets.Activities.Common.Content;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Client.Activities.Songs.Shows;

/// <summary>The song show that a document describes: it creates the document's physicals, and a timeline runs the document's actions on them.</summary>
public sealed partial class SongsSequence : SongsShow
{
    private const float BoardRemovalSeconds = 0.5f;
    private const float PauseAfterCurtainsSeconds = 1;

    private readonly Dictionary<string, object?> _variables;

    /// <summary>The physicals by the name of their node. The entry of the board becomes null when the board is removed.</summary>
    private readonly Dictionary<string, Physical?> _physicals = [];

    private readonly Dictionary<string, AnimatorAsset> _animatorControllers = [];
    private readonly IReadOnlyList<string> _contentItems;

    public SongsSequence(ActivityMainLoop activity, LegacySongSerializableChunk chunk) : base(activity, chunk)
    {
        _contentItems = chunk.Items1;
        _variables = Document!.Variables.CreateTable();
        CreatePhysicals(activity);
        if (NodesOf(PhysicalNodeType.SelectionUI).FirstOrDefault() is { } boardNode)
            CreateBoard(activity, boardNode.Name!);
        var timeline = activity.SetDependant(new SongsTimeline(Document.Sequence, _variables, CreateEvent));
        Music.OnNewTimelineMarker += timeline.OnSectionChanged;
    }

    /// <summary>Raised before each action, with the time of its group, the name of its physical, its type and its parameters as text.</summary>
    public event Action<float, string, ActionNodeType, string>? OnSequence;

    public override object MusicAsset => Document!.Song!;

    public override object? CameraController => NodesOf(PhysicalNodeType.Camera).FirstOrDefault()?.Object;

    public override object? EventController => null;

    public override IEnumerator LoadContent()
    {
        yield return base.LoadContent();
        var loads = new List<Transient>();
        foreach (var node in NodesOf(PhysicalNodeType.Student))
        {
            if (DocumentJson.ResolveKey(node.AnimatorController) is { } key)
                loads.Add(Asset.LoadAsync<AnimatorAsset>(key, Activity, controller => _animatorControllers[node.Name!] = controller));
        }

        yield return NewBarrier([.. loads]);
    }

    /// <summary>Starts the music, whose markers start the timeline, and ends when an action has closed the curtains.</summary>
    public override IEnumerator Run()
    {
        yield return RunIntro();
        Music.Play();
        Band.ResetAnimations();
        while (Curtains.IsOpen)
            yield return null;
        yield return PauseAfterCurtainsSeconds;
    }

    /// <summary>The physical of the node with that name; null if there is none at present.</summary>
    public Physical? GetPhysical(string name) => _physicals.GetValueOrDefault(name);

    /// <summary>Places the physical of a node, which must be loaded.</summary>
    public void InstantiatePhysical(PhysicalNode node)
    {
        var physical = _physicals[node.Name!]!;
        if (physical is StudentNamed kid)
        {
            kid.InstantiateOnStage();
            if (_animatorControllers.TryGetValue(node.Name!, out var controller))
                kid.ActorController.PushAnimatorControllerImmediately(controller);
        }
        else
        {
            physical.Instantiate();
        }
    }

    /// <summary>Has the music sing an item, by setting each parameter whose list holds it.</summary>
    public void FMODSing(string sing)
    {
        var chunk = LegacySongSerializableChunk;
        foreach (var parameter in new[] { chunk.Param1, chunk.Param2, chunk.Param3 })
        {
            if (SongsData.Parameters![chunk.Song].ContainsKey(parameter) && SongsData.GetParameterItemID(chunk.Song, parameter, sing) is > 0 and var number)
                Music.SetFloat(parameter, number);
        }
    }

    protected override IEnumerator WaitForAnimationEventKey(string key)
    {
        yield break;
    }

    /// <summary>Returns the asset key of an item's picture, or null if it has none.</summary>
    private static object? PictureOf(string item)
    {
        // The picture of this word shows a meal, but the show is about the animal.
        if (item == nameof(Pictures.Chicken))
            return Pictures.Hen;
        return Enum.TryParse<Pictures>(item, out var picture) ? picture : null;
    }

    private IEnumerable<PhysicalNode> NodesOf(PhysicalNodeType type) => Document!.Physicals.Nodes.Where(node => node.Type == type);

    private void CreatePhysicals(Scope scope)
    {
        foreach (var node in Document!.Physicals.Nodes)
        {
            if (node.Type == PhysicalNodeType.Generic && !VariableNode.ContainsEnclosedVariables(node.Asset))
                _physicals[node.Name!] = new PhysicalGeneric(scope, node.Object ?? throw DoesNotExist(node.Asset));
            else if (node.Type == PhysicalNodeType.Student)
                _physicals[node.Name!] = new StudentNamed(scope, node.Object as ActorNames? ?? throw DoesNotExist(node.Asset));
        }
    }

    private void CreateBoard(Scope scope, string name)
    {
        var board = new SelectionUIExtended(scope) { ItemType = typeof(Texture) };
        for (var i = 0; i < _contentItems.Count; i++)
            board.Items[i] = PictureOf(_contentItems[i]);
        _physicals[name] = board;
        SelectionUI = board;
        board.OnSelected += () => OnSelected(board, name);
    }

    private void OnSelected(SelectionUI board, string name)
    {
        foreach (var (i, chosenIndex) in board.ChosenItems.Index())
        {
            _variables[VariableList.ItemPrefix + i] = _contentItems[chosenIndex];
            _variables[VariableList.ItemIndexPrefix + i] = (float)chosenIndex;
        }

        NewScheduleOncef(BoardRemovalSeconds, () =>
        {
            board.Delete();
            _physicals[name] = null;
        });
    }
}
