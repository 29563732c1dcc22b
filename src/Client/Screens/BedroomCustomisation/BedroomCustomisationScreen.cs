using System;
using System.Collections;
using System.Numerics;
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

/// <summary>Lets the child restyle its bedroom: a tap on the floor, a wall or the blanket gives that its next look.</summary>
public sealed class BedroomCustomisationScreen : Screen
{
    private const float BrushScale = 0.8f;

    private BedroomCustomisationUI _ui = null!;
    private BedroomLayout _layout = null!;
    private Cinecamera _camera = null!;

    public override bool IsPopup => true;

    private static Player Player => GameWorldRuntime.Player;

    private static BedroomCustomisationData Choice => BedroomCustomisationData.Instance;

    public override void HandleInput()
    {
        base.HandleInput();
        if (!VelmontInput.GetMouseButtonDown(0) || IsPointerOverSceneObject())
            return;
        var ray = GameCamera.VirtualCameraRender.RayThrough(VelmontInput.mousePosition);
        var nearest = Hit(ray, "Default");
        if (nearest == _layout.BedBlanketsMeshCollider)
            Choice.BedBlankets = Restyle(CollectionType.Bed_Blankets, Choice.BedBlankets, _layout.BedBlanketsMeshRenderer);
        else if (nearest?.SceneObject == _layout.WallsSceneObject || nearest == _layout.CeilingMeshCollider)
            Choice.Walls = Restyle(CollectionType.Walls, Choice.Walls, _layout.WallsMeshRenderer, _layout.CeilingMeshRenderer);
        else if (Hit(ray, "GROUND") == _layout.BedroomFloorMeshCollider)
            Choice.Floor = Restyle(CollectionType.Floor, Choice.Floor, _layout.BedroomFloorMeshRenderer);
    }

    /// <summary>Whether the pointer is over an element of the interface. A finger that has just come down is not yet the pointer.</summary>
    public static bool IsPointerOverSceneObject()
    {
        if (UiDispatcher.Current is not { } interfaces)
            return false;
        return interfaces.IsPointerOver() || (Pointer.Touches is [{ HasJustBegun: true } finger, ..] && interfaces.IsPointerOver(finger.Id));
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
        yield return Initialise(RuntimeInstance.Runtime!);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _ui.Instantiate();
        _ui.OnDoneButtonClick += Quit;
        _ui.PinBrush("Wall", PointOf(_layout.WallsMeshCollider, new Vector3(0.25f, 0.6f, 1)));
        _ui.PinBrush("Blanket", PointOf(_layout.BedBlanketsMeshCollider, new Vector3(0.7f, 0.8f, 0.25f)));
        _ui.PinBrush("Floor", PointOf(_layout.BedroomFloorMeshCollider, new Vector3(0.27f, 1, 0.5f)));
        Player.Controller.StopMoving();
        Player.Controller.DenialOfMoving = true;
        Player.LookAt(GameCamera.Instance!.ControllerPosition, tween: true);
        Player.AddProp(Props.PaintBrush, scale: BrushScale);
        Player.PlayAnimation(StudentAnimControllerAnimations.BedroomCustomisationEnter);
        _camera = new Cinecamera(this, "Bedroom Customisation Camera", BedroomAreaData.BedroomCustomisation.Camera, LerpMode.Smooth);
        // Also when something else than the button ends the screen.
        Deleted += static _ =>
        {
            Player?.Controller.DenialOfMoving = false;
            Player?.RemoveProp();
            Choice.Save();
        };
    }

    /// <param name="shares">From 0 to 1 along each side of the box around the part.</param>
    private static Vector3 PointOf(Collider part, Vector3 shares) => Vector3.Lerp(part.Bounds.Min, part.Bounds.Max, shares);

    private static Collider? Hit(Ray ray, string layer) => Physics.RayCast(ray, out var hit, mask: 1 << GameEngine.Layers.Number(layer)) ? hit.Collider : null;

    /// <returns>The number of the new look.</returns>
    private int Restyle(CollectionType part, int look, params ReadOnlySpan<MeshRenderer> renderers)
    {
        var materials = Collections![part];
        if (materials.Count == 0)
            return look;
        var next = look >= 0 && look + 1 < materials.Count ? look + 1 : 0;
        foreach (var renderer in renderers)
            renderer.SharedMaterial = materials[next];
        _camera.ScreenPulse();
        FMODEvent.PlayOneShot(this, Sounds.HairColourButton);
        return next;
    }
}
