/*
 * Runs the bedroom: the materials the player has chosen, the wardrobe, and the controls that
 * differ while the player is inside. LoadAllContent fetches the materials, which must be there
 * before PostLoad builds the layout and paints them on. PostLoad also ties the wardrobe's trigger
 * to StartCustomizer, which overlays the fitting screen, suspends the tutorial and hides the HUD,
 * and reverses this when that screen is deleted.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Client.Areas.Generated;
using Client.Areas.Triggers;
using Client.Areas.Tutorials;
using Client.EditorWorldData;
using Client.Layouts.Areas.Bedroom;
using Client.Screens;
using Client.Screens.BedroomCustomisation;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Client.Screens.WorldMap;
using Client.StickerBook;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;
using Sounds = Client.FMOD.Banks.World.sfx.World._Misc_;

namespace Client.Areas;

/// <summary>The player's bedroom.</summary>
public sealed partial class Bedroom : Area
{
    /// <summary>
    /// Empty until LoadAllContent has finished; painting before that changes nothing.
    /// </summary>
    private Dictionary<BedroomMaterialCollection.CollectionType, Material> _bedroomMaterials = [];
    private BedroomLayout _layout = null!;
    private FMODEvent _openWardrobeSound = null!;
    private FMODEvent _closeWardrobeSound = null!;

    /// <summary>Whether the door and the wardrobe are locked. Nothing locks them at present.</summary>
    public bool Locked
    {
        get;
        set
        {
            field = value;
            var doorway = (DoorwayTrigger)GetTrigger(BedroomAreaData.Triggers.DoorwayToWorld);
            // The door is told at once, whereas the wardrobe notices the change on its next tick,
            // through IsWardrobeLocked.
            doorway.DoorLocked = value;
        }
    }

    /// <summary>The HUD mode that is restored when the fitting screen closes.</summary>
    public CommonUI.DisplayMode NextDisplayMode { get; set; }

    public BedroomTutorial? PublicTutorial => Tutorial as BedroomTutorial;

    public override AreaNames AreaName => AreaNames.Bedroom;

    public override RuntimeObjectCamera DefaultCamera => BedroomAreaData.Global.MainCamera;

    public override RuntimeObjectGroup ActivityLauncherGroup => BedroomAreaData.Global.ActivityLaunchers;

    public override FMODEventParameter SurfaceType => Footsteps.Parameters.Wood;

    public override IEnumerator Enter()
    {
        yield return base.Enter();
        ShowControls(inBedroom: true);
    }

    public override void Exit()
    {
        base.Exit();
        ShowControls(inBedroom: false);
    }

    /// <summary>Applies the materials that the player has chosen for the floor, walls and blanket.</summary>
    public void SetBedroomCustomisationMaterials()
    {
        Paint(BedroomMaterialCollection.CollectionType.Floor, _layout.BedroomFloorMeshRenderer);
        Paint(BedroomMaterialCollection.CollectionType.Walls, _layout.WallsMeshRenderer);
        // The ceiling has no choice of its own and takes the material of the walls.
        Paint(BedroomMaterialCollection.CollectionType.Walls, _layout.CeilingMeshRenderer);
        Paint(BedroomMaterialCollection.CollectionType.Bed_Blankets, _layout.BedBlanketsMeshRenderer);
    }

    /// <summary>Opens the wardrobe.</summary>
    /// <param name="completed">Called when the wardrobe has closed again.</param>
    /// <param name="debugMode">Whether all outfits are available and nothing is saved.</param>
    public void StartCustomizer(Action? completed = null, bool debugMode = false)
    {
        var fitting = ScreenManager.Overlay(new FittingScreen(debugMode ? FittingScreen.Mode.NpcDebug : FittingScreen.Mode.Customization));
        Tutorial?.Suspend();
        // Read before the HUD is hidden, or closing the screen would restore HIDDEN. The setter is
        // public, so a value assigned while the screen is open decides what is shown afterwards.
        NextDisplayMode = CommonUI.CurrentDisplayMode;
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        CommonUI.BlockMainControlsDuring(fitting);
        fitting.Loading.Deleted += _ =>
        {
            // The bedroom or the screen may be gone by the time loading ends. Hiding the wardrobe
            // after the screen's own deletion handler has run would leave it hidden.
            if (IsDeleted || fitting.IsDeleted)
                return;
            _openWardrobeSound.Play();
            GameWorldRuntime.Player.MoveToTransform(BedroomAreaData.Global.PlayerPos.Transform);
            // Its doors shake now and then, and would flash up behind the player in the mirror.
            SetWardrobeVisible(false);
        };
        fitting.Deleted += _ =>
        {
            // If the bedroom goes first, nothing is restored here and the callback is not called.
            if (IsDeleted)
                return;
            _closeWardrobeSound.Play();
            SetWardrobeVisible(true);
            CommonUI.SetVisible(NextDisplayMode);
            completed?.Invoke();
            Tutorial?.Resume();
        };
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _layout = new BedroomLayout(Scene!);
        // The intro shows the bedroom before the child has entered it.
        SetBedroomCustomisationMaterials();
        var trigger = GetTrigger(BedroomAreaData.Triggers.Wardrobe);
        // The instance need not be stored, because its handlers on the trigger and the tick
        // service hold it.
        _ = new Wardrobe(this, trigger, _layout.WardrobeAnimator, IsWardrobeLocked, _ => StartCustomizer());
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _openWardrobeSound = new FMODEvent(Sounds.WardrobeOpen, this, fadeOutOnStop: true);
        _closeWardrobeSound = new FMODEvent(Sounds.WardrobeClose, this, fadeOutOnStop: true);
        // Only free play sets a tutorial here, so the other members allow for it being null.
        if (GameManager.Mode == GameMode.FreePlay)
            Tutorial = new BedroomTutorial(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var materials = BedroomMaterialCollection.GetBedroomMaterialByData(RuntimeInstance.Runtime!, BedroomCustomisationData.Instance);
        yield return materials;
        _bedroomMaterials = materials.Value;
    }

    private static void ShowControls(bool inBedroom)
    {
        if (CommonUI.Instance is not { IsInstatiated: true } controls)
            return;
        // The quest arrow and the customisation button are opposites: entering hides the arrow and
        // shows the button, and leaving does the reverse.
        controls.QuestArrowParent.Active = !inBedroom;
        controls.UIBedroom?.SetBedroomCustomisationButtonActive(inBedroom);
    }

    private void SetWardrobeVisible(bool visible) => _layout.WardrobeAnimator.SceneObject.Active = visible;

    /// <summary>
    /// The wardrobe asks this on each tick, so the lock ends by itself once no condition holds.
    /// Without a tutorial the last line compares null with true, which gives false.
    /// </summary>
    private bool IsWardrobeLocked() =>
        Locked
        || ScreenManager.OwnsPopup()
        || ScreenManager.Owns<WorldMapScreen>()
        || ScreenManager.Owns<BedroomCustomisationScreen>()
        || ScreenManager.Owns<StickerBookScreen>()
        || Tutorial?.RunningSequence(typeof(MonkeyInstructions)) == true;

    private void Paint(BedroomMaterialCollection.CollectionType type, MeshRenderer renderer)
    {
        // A type without a loaded material leaves the renderer with the one it has.
        if (_bedroomMaterials.TryGetValue(type, out var material))
            renderer.SharedMaterial = material;
    }
}
