using System;
using System.Collections;
using System.Numerics;
using Client.Account;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Generated;
using Client.Assets.Activities.Common.Content;
using Client.Cinecameras;
using Client.Enums;
using Client.Layouts.Areas.Bedroom;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using static Client.Screens.BedroomCustomisation.BedroomMaterialCollection;
using Sounds = Client.FMOD.Banks.UI.sfx.World;

namespace Client.Screens.BedroomCustomisation;

/// <summary>Lets the child decorate the bedroom: a tap gives the floor, the blanket, or all walls with the ceiling the next material.</summary>
public sealed class BedroomCustomisationScreen : Screen
{
    private const float BrushScale = 0.8f;

    private BedroomCustomisationUI _ui = null!;
    private BedroomLayout _layout = null!;
    private Cinecamera _camera = null!;

    public override bool IsPopup => true;

    private static Player Player => GameWorldRuntime.Player;

    private static BedroomCustomisationData Choice => BedroomCustomisationData.Instance;

    /// <summary>Whether the pointer, or the first finger if it has just touched the screen, is over a UI element.</summary>
    public static bool IsPointerOverSceneObject()
    {
        if (UiDispatcher.Current is not { } interfaces)
            return false;
        return interfaces.IsPointerOver() || (Pointer.Touches is [{ HasJustBegun: true } finger, ..] && interfaces.IsPointerOver(finger.Id));
    }

    public override void HandleInput()
    {
        base.HandleInput();
        if (!VelmontInput.GetMouseButtonDown(0) || IsPointerOverSceneObject())
            return;
        var ray = GameCamera.VirtualCameraRender.RayThrough(VelmontInput.mousePosition);
        var nearest = Hit(ray, Layers.Default);
        if (nearest == _layout.BedBlanketsMeshCollider)
            Choice.BedBlankets = ApplyNextMaterial(CollectionType.Bed_Blankets, Choice.BedBlankets, _layout.BedBlanketsMeshRenderer);
        else if (nearest?.SceneObject == _layout.WallsSceneObject || nearest == _layout.CeilingMeshCollider)
            Choice.Walls = ApplyNextMaterial(CollectionType.Walls, Choice.Walls, _layout.WallsMeshRenderer, _layout.CeilingMeshRenderer);
        else if (Hit(ray, Layers.GROUND) == _layout.BedroomFloorMeshCollider)
            Choice.Floor = ApplyNextMaterial(CollectionType.Floor, Choice.Floor, _layout.BedroomFloorMeshRenderer);
    }

    public void Quit()
    {
        if (ScreenManager.Current != this)
            return;
        _camera.Delete(LerpMode.Smooth);
        ScreenManager.Back(this);
        Player.PlayAnimationOnce(StudentAnimControllerAnimations.BedroomCustomisationExit);
    }

    protected override void CreatePhysicals()
    {
        _ui = new BedroomCustomisationUI(this);
        _layout = new BedroomLayout(AreaManager.Instance!.GetLoadedArea(AreaNames.Bedroom).Scene!);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return BedroomMaterialCollection.Initialise(RuntimeInstance.Runtime!);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _ui.Instantiate();
        _ui.OnDoneButtonClick += Quit;
        _ui.PinBrush("Wall", PointOf(_layout.WallsMeshCollider, new Vector3(0.25f, 0.6f, 1)));
        _ui.PinBrush("Blanket", PointOf(_layout.BedBlanketsMeshCollider, new Vector3(0.7f, 0.8f, 0.25f)));
        _ui.PinBrush("Floor", PointOf(_layout.BedroomFloorMeshCollider, new Vector3(0.27f, 1, 0.5f)));
        // Otherwise a player who lies in bed would go on sleeping while painting.
        Player.Controller.CancelCurrentInteraction();
        Player.Controller.StopMoving();
        Player.Controller.DenialOfMoving = true;
        Player.LookAt(GameCamera.Instance!.ControllerPosition, tween: true);
        Player.AddProp(Props.PaintBrush, scale: BrushScale);
        Player.PlayAnimation(StudentAnimControllerAnimations.BedroomCustomisationEnter);
        _camera = new Cinecamera(this, "Bedroom Customisation Camera", BedroomAreaData.BedroomCustomisation.Camera, LerpMode.Smooth);
        Pellora.WorldService!.RegisterOpenWork(this, Choice.Save);
        // Runs even if the screen is not closed by its button.
        Deleted += static _ =>
        {
            GameWorldRuntime.PlayerOrNull?.Controller.DenialOfMoving = false;
            GameWorldRuntime.PlayerOrNull?.RemoveProp();
            Choice.Save();
        };
    }

    /// <summary>Returns a point in the bounds of a collider.</summary>
    /// <param name="relativePosition">The position along each axis, from 0 at the lower bound to 1 at the upper one.</param>
    private static Vector3 PointOf(Collider part, Vector3 relativePosition) => Vector3.Lerp(part.Bounds.Min, part.Bounds.Max, relativePosition);

    private static Collider? Hit(Ray ray, Layers layer) => Physics.RayCast(ray, out var hit, mask: layer.ToMask()) ? hit.Collider : null;

    /// <summary>Gives a part of the room the material after its current one, with a pulse of the camera and a sound.</summary>
    /// <returns>The index of the new material.</returns>
    private int ApplyNextMaterial(CollectionType part, int current, params ReadOnlySpan<MeshRenderer> renderers)
    {
        var materials = BedroomMaterialCollection.Collections![part];
        if (materials.Count == 0)
            return current;
        var next = current >= 0 && current + 1 < materials.Count ? current + 1 : 0;
        foreach (var renderer in renderers)
            renderer.SharedMaterial = materials[next];
        _camera.ScreenPulse();
        FMODEvent.PlayOneShot(this, Sounds.HairColourButton);
        return next;
    }
}
