using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Cinecameras;
using Client.Dialogue;
using Client.EditorWorldData;
using Client.Enums;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The camera of the world. It shows the current area's default view unless another virtual camera is active.</summary>
public sealed class GameCamera : Service
{
    /// <summary>The seconds by which a new close-up is advanced, so that it starts at its final position.</summary>
    private const float LongStep = 1000;

    /// <summary>The offset from the followed actor's feet to the middle of the face, which trees and houses must not hide.</summary>
    public static readonly Vector3 FocusOffset = new(0, 0.85f, 0);

    private readonly Transform _target;
    private RuntimeObjectCamera? _defaultCamera;
    private Cinecamera? _dialogVirtualCamera;

    /// <param name="targetTransform">The object that the cameras follow.</param>
    public GameCamera(Transform targetTransform)
    {
        Instance = this;
        VirtualCameraRender = GetMainCamera();
        DefaultCullingMask = VirtualCameraRender.LayerMask;
        var runtime = RuntimeInstance.Runtime!;
        CameraStack = new CameraStack(runtime, VirtualCameraRender);
        CameraStack.Deleted += static stack =>
        {
            if (CameraStack == stack)
                CameraStack = null;
        };
        Cinecamera = new Cinecamera(runtime, "Game Camera", VirtualCameraRender, LerpMode.Snap);
        _target = targetTransform;
        Deleted += static _ =>
        {
            if (VirtualCameraRender.Exists())
                VirtualCameraRender.Focus = null;
        };
        if (DialogueManager.Instance is { } dialogues)
        {
            dialogues.OnDialogueStarted += DialogueStarted;
            dialogues.OnDialogueFinished += DialogueFinished;
            Deleted += _ =>
            {
                dialogues.OnDialogueStarted -= DialogueStarted;
                dialogues.OnDialogueFinished -= DialogueFinished;
            };
        }

        if (AreaManager.Instance is { } areas)
        {
            areas.AreaEntered += EnteredArea;
            Deleted += _ => areas.AreaEntered -= EnteredArea;
        }
    }

    /// <summary>The most recently created game camera.</summary>
    public static GameCamera? Instance { get; private set; }

    /// <summary>The camera that renders the world.</summary>
    public static Camera VirtualCameraRender { get; private set; } = null!;

    /// <summary>The offset from the feet of the followed actor to the point at which the cameras look.</summary>
    [EditorField]
    public static Vector3 MountOffset { get; } = new(0, 0.8f, 0);

    /// <summary>The virtual camera at the bottom of the stack, which shows the area's default view.</summary>
    public static Cinecamera Cinecamera { get; private set; } = null!;

    /// <summary>The stack of virtual cameras; null once the runtime has ended.</summary>
    public static CameraStack? CameraStack { get; private set; }

    /// <summary>The layers that the render camera draws by default.</summary>
    public int DefaultCullingMask { get; }

    public Vector3 LookAtPosition => TargetPosition + MountOffset;

    public SceneObject SceneObject => Cinecamera.SceneObject;

    /// <summary>The position that the current area's camera controller calculates.</summary>
    public Vector3 ControllerPosition => Cinecamera.Controller?.GetPosition() ?? _defaultCamera!.Position;

    public RuntimeObjectCamera? DefaultCamera => _defaultCamera;

    /// <summary>Reads the value in effect, but sets that of the default view. Not used at present.</summary>
    public float NearClipPlane
    {
        get => VirtualCameraRender.NearPlane;
        set => Cinecamera.NearClipPlane = value;
    }

    /// <summary>Reads the value in effect, but sets that of the default view. Not used at present.</summary>
    public float FarClipPlane
    {
        get => VirtualCameraRender.FarPlane;
        set => Cinecamera.FarClipPlane = value;
    }

    internal Vector3 TargetPosition => _target.Position;

    public static Camera GetMainCamera() => SceneObject.FindActive("MainCamera")!.Get<Camera>()!;

    /// <summary>Creates a virtual camera that frames ground positions by moving, not by zooming. The caller must delete it.</summary>
    public static Cinegroup CreateCloseUpOfPositions(IEnumerable<Vector3> positions, float minDistance, LerpMode lerpMode)
    {
        var group = Cinegroup.Spawn(AreaManager.Instance!.Current!, positions, null, "Close Up", GroupCentre.Average, lerpMode);
        var framing = group.LookTransposer;
        var fieldOfView = Instance!.DefaultCamera!.Fov;
        framing.MinFieldOfView = fieldOfView;
        framing.MaxFieldOfView = fieldOfView;
        group.Cinecamera.FieldOfView = fieldOfView;
        framing.MinDistance = minDistance;
        group.Cinecamera.VirtualCamera.PreviousStateIsValid = false;
        group.Cinecamera.VirtualCamera.UpdateState(Vector3.UnitY, LongStep);
        return group;
    }

    /// <summary>Creates a virtual camera that frames the player. The caller must delete it. Not used at present.</summary>
    public static Cinegroup SetCameraCloseupWithPlayer(float minDistance, LerpMode lerpMode) =>
        CreateCloseUpOfPositions([GameWorldRuntime.Player.Position], minDistance, lerpMode);

    /// <summary>Changes the default view without moving the camera.</summary>
    public void SetDefaultCamera(RuntimeObjectCamera record) => _defaultCamera = record;

    /// <summary>Shows the default view of an area.</summary>
    public void EnteredArea(Area area)
    {
        SetDefaultCamera(area.DefaultCamera);
        RevertToDefaultCameraForArea(LerpMode.Snap);
    }

    public void RevertToDefaultCameraForArea(LerpMode lerpMode) => RevertToDefaultCameraForArea(
        lerpMode, Cinecamera.LerpDuration, Easings.Functions.QuadraticEaseInOut, Easings.Functions.QuadraticEaseInOut);

    public void RevertToDefaultCameraForArea(
        LerpMode lerpMode, float lerpDuration, Easings.Functions positionEasing, Easings.Functions rotationEasing) =>
        Cinecamera.SetCamera(_defaultCamera!, lerpMode, lerpDuration, null, positionEasing, rotationEasing);

    /// <param name="orthographic">Whether the projection is orthographic.</param>
    /// <param name="size">Half the height of the orthographic view, in metres.</param>
    public void SetOrthographic(bool orthographic, float size)
    {
        VirtualCameraRender.Orthographic = orthographic;
        Cinecamera.Orthographic = orthographic;
        VirtualCameraRender.Size = size;
        Cinecamera.OrthographicSize = size;
    }

    public void DialogueStarted(DialogueSequence dialogue)
    {
        if (AreaManager.Instance?.Current?.NPCManager.Get(dialogue.Owner) is { } npc)
            SetCameraCloseupWithNPC(npc);
    }

    public void DialogueFinished(DialogueSequence dialogue) => UnsetCameraCloseup();

    /// <summary>Cuts to the dialogue camera of an NPC.</summary>
    public void SetCameraCloseupWithNPC(NPC npc)
    {
        if (npc.DialogueCamera.GetDialogueCamera() is not { } shot)
            return;
        UnsetCameraCloseup();
        _dialogVirtualCamera = new Cinecamera(npc.Actor.Scope, "Dialog Camera", shot, LerpMode.Snap);
    }

    /// <summary>Undoes <see cref="SetCameraCloseupWithNPC"/>.</summary>
    public void UnsetCameraCloseup()
    {
        _dialogVirtualCamera?.Delete(LerpMode.Snap);
        _dialogVirtualCamera = null;
    }

    /// <summary>Not used at present.</summary>
    public void SetActive(bool active) => SceneObject.Active = active;

    protected override void Step()
    {
        base.Step();
        // Dialogues, activities and props have cameras of their own, whose view is free.
        var showsDefaultView = CameraStack?.Peek() == Cinecamera.VirtualCamera && _target.SceneObject.ActiveInScene;
        VirtualCameraRender.Focus = showsDefaultView ? TargetPosition + FocusOffset : null;
    }
}
