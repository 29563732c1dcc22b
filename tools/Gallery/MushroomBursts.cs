using System.Numerics;
using Client.Activities.MushroomCollector.Variants;
using GameEngine;

namespace Gallery;

/// <summary>Three bursts from the celebration of the mushroom game. The button repeats them for the number of mushrooms in the text field.</summary>
public sealed class MushroomBursts : GalleryScene
{
    public override float ShotAfter => 1.4f;

    public override void Build()
    {
        Toys.AddMeadow();
        Picture.LookAtCamera(new Vector3(0, 2.4f, -9), new Vector3(0, 1.6f, 0), fieldOfView: 40);
        var stage = new InterfaceStage();
        stage.Camera.Clear = CameraClear.Depth;

        var plate = InterfaceStage.Plate("#FFFFFF", 20);
        var field = stage.AddImage("Number", -90, -320, 160, 70, plate).SceneObject.Add<UiInputField>();
        field.Label = stage.AddText("", 0, 3, 140, 50, 30, field.Transform);
        field.Text = "10";
        var button = stage.AddImage("Button", 90, -320, 160, 70, InterfaceStage.Plate("#FFC94D", 20)).SceneObject.Add<UiButton>();
        stage.AddText("Burst!", 0, 3, 140, 50, 30, button.Transform);

        var tester = new SceneObject("Tester").Add<MushroomVariantTester>();
        tester.WowMoment = ContentPack.Load<ObjectTemplate>("Activities/MushroomCollector/Physicals/WoWMomentMushroom")!;
        tester.Button = button;
        tester.InputText = field;
        tester.SceneObject.Add<Presser>().Button = button;
    }

    /// <summary>Presses the button once, after the tester has registered its handler.</summary>
    private sealed class Presser : ScriptComponent
    {
        public UiButton Button { get; set; } = null!;

        protected override void Begin() => Button.RunHandlers();
    }
}
