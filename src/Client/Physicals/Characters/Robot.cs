/*
 * Joins the robot's prefab with a separately loaded canvas that serves as its face.
 * LoadInternalPost creates and loads the canvas, and PostInstantiate then places it on the head
 * bone and hands the layouts to Body and Display. The canvas and layout properties are null until
 * those steps have run.
 */
using System.Collections;
using Client.Activities.RobotTalk;
using Client.Layouts.World.Physicals.Actors.Robot;
using Client.Stories;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals.Characters;

/// <summary>The robot Bolto, whose face is a screen.</summary>
public sealed class Robot(Scope scope) : AnimalActor(scope, ActorNames.Robot)
{
    public RobotLayout RobotLayout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Robot;

    public override string RealName => "Bolto";

    public override Transform PropBone => RobotLayout.SkinProp1JntTransform;

    public override Transform PropBone2 => RobotLayout.SkinProp2JntTransform;

    public RobotWorldCanvas WorldCanvas { get; private set; } = null!;

    public RobotDisplay Display { get; } = new(scope);

    public RobotBody Body { get; } = new(scope);

    public override float SoundRange => 6;

    public override bool ForceUseDynamicCamera => true;

    public override bool CanInteract() => true;

    public void SetActivityDisplayEnabled(bool enabled) => WorldCanvas.Layout.ActivityDisplaySceneObject.Active = enabled;

    protected override IEnumerator LoadInternalPost()
    {
        // The canvas must be loaded by the time PostInstantiate instantiates it.
        WorldCanvas = SetDependant(new RobotWorldCanvas(Scope));
        yield return WorldCanvas.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        RobotLayout = new RobotLayout(SceneObject);
        WorldCanvas.Instantiate();
        // With false, the canvas keeps its local pose and takes it relative to the head bone, so
        // it follows the head.
        WorldCanvas.SetParent(RobotLayout.HeadBoneTransform.SceneObject, worldPositionStays: false);
        Body.PostInstantiate(this);
        // Needs the canvas layout, which exists only after WorldCanvas.Instantiate.
        Display.PostInstantiate(WorldCanvas.Layout);
        SetActivityDisplayEnabled(false);
    }
}
