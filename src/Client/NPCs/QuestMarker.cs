using System.Collections;
using System.Numerics;
using Client.Dialogue;
using Client.Layouts.World.UI.DialogueMarker;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>A marker that floats above an NPC. None is shown at present.</summary>
public sealed class QuestMarker(Scope scope, QuestMarker.MarkerType markerType) : Physical(scope)
{
    private const float AboveHeadMetres = 0.3f;
    private const float GrowSeconds = 1.5f;
    private const float SpinSeconds = 1.5f;
    private const float ShrinkSeconds = 0.4f;
    private const float SpinDegrees = 3 * 360;

    /// <summary>A scale at which the marker can't be seen. Its transform can still be inverted.</summary>
    private static readonly Vector3 HiddenScale = new(0.001f, 0.001f, 0.011f);

    private static QuestMarker[] _masters = [];

    /// <summary>The kinds of marker.</summary>
    public enum MarkerType
    {
        Standard,
        EndQuest,
        Dialogue,
    }

    public MarkerType Type { get; } = markerType;

    public NPC? Npc { get; private set; }

    public bool IsHidden { get; private set; }

    public override object PrefabKey => Type switch
    {
        MarkerType.Standard => Assets.World.UI.StandardQuestMarker,
        MarkerType.EndQuest => Assets.World.UI.FinalQuestMarker,
        _ => Assets.World.UI.DialogueMarker,
    };

    /// <summary>Creates the master markers in a scope. Call it before that scope loads.</summary>
    public static void Initialize(Scope scope) =>
        _masters = [new(scope, MarkerType.Standard), new(scope, MarkerType.EndQuest), new(scope, MarkerType.Dialogue)];

    /// <summary>Not used at present.</summary>
    public static QuestMarker Spawn(NPC npc, MarkerType markerType)
    {
        var marker = npc.Actor.SetDependant(_masters[(int)markerType].Clone());
        if (markerType == MarkerType.Dialogue)
            marker.ShowPicture(NpcResponses.GetImageForChunkSpecificDialogue(npc.ActorName));
        marker.Setup(npc);
        return marker;
    }

    public void Setup(NPC npc)
    {
        Npc = npc;
        SetParent(npc.Actor);
        LocalRotation = Quaternion.Identity;
        Show(queueUp: false);
    }

    /// <param name="queueUp">Whether a visible marker waits until it has been hidden. It never appears again, because hiding deletes it.</param>
    public void Show(bool queueUp) => NewCoroutine(() => ShowAsync(queueUp));

    /// <summary>Spins and shrinks the marker, then deletes it.</summary>
    /// <param name="queueUp">Whether a hidden marker waits until it is shown, and then disappears.</param>
    public void Hide(bool queueUp) => NewCoroutine(() => HideAsync(queueUp));

    public IEnumerator ShowAsync(bool queueUp)
    {
        if (!IsHidden && !queueUp)
            yield break;
        while (!IsHidden)
            yield return null;
        LocalScale = Vector3.One;
        yield return Glidex.ScaleFrom(SceneObject, new Vector3(0.01f), GrowSeconds);
        IsHidden = false;
    }

    public IEnumerator HideAsync(bool queueUp)
    {
        yield return HideSequence(queueUp);
        Delete();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewService().Tick += Float;
    }

    private IEnumerator HideSequence(bool queueUp)
    {
        while (IsHidden && queueUp)
            yield return null;
        if (!IsHidden && SceneObject.Exists())
            yield return Glidex.RotateAdd(SceneObject, new Vector3(0, SpinDegrees, 0), SpinSeconds);
        if (!IsHidden && SceneObject.Exists())
            yield return this.ScaleTo(HiddenScale, ShrinkSeconds, Glidex.EaseType.linear);
        IsHidden = true;
    }

    private void Float()
    {
        if (Npc != null)
            Position = Npc.Actor.Top + Vector3.UnitY * AboveHeadMetres;
        if (Type == MarkerType.Dialogue)
            Transform.LookAt(GameCamera.VirtualCameraRender.Transform.Position);
    }

    private void ShowPicture(object? key)
    {
        var layout = new DialogueMarkerLayout(SceneObject);
        foreach (var side in new[] { layout.FrontImageMeshRenderer, layout.BackImageMeshRenderer })
        {
            side.SceneObject.Active = false;
            if (key == null)
                continue;
            Asset.LoadAsync<Texture>(key, Scope, picture =>
            {
                side.Material!.MainTexture = picture;
                side.SceneObject.Active = true;
            });
        }
    }
}
