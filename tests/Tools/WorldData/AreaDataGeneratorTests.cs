/*
 * Checks the C# code that AreaDataGenerator writes for an area. Each test fills the bedroom of the
 * base class through the editor or its objects, calls Generate, and looks for statements in the
 * returned text. The area need not be saved first, because the generator gets the open Area
 * itself.
 */
using System.IO;
using System.Linq;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using WrenfoldTools.WorldData;
using Xunit;

namespace Tests.WorldData;

public sealed class AreaDataGeneratorTests : EditorAreaTestBase
{
    /// <summary>
    /// Quotes and backslashes in a text must be escaped, or the rest of the value would become
    /// code. An array of one kind of object can leave its type to the compiler, but a crowd spot
    /// together with a group needs the explicit RuntimeObject[].
    /// </summary>
    [Theory]
    [InlineData("Camera", "Fov", "35", "Thing.Fov = 35f;")]
    [InlineData("Camera", "Mode", "Pivot", "Thing.Mode = Tech.Engine.CameraMode.Pivot;")]
    [InlineData("TriggerDoorWay", "FadeColor", "1,0.5,0,1", "Thing.FadeColor = new Color(1f, 0.5f, 0f, 1f);")]
    [InlineData("TriggerDoorWay", "TargetTriggerName", "a\"; Boom(); //\\", "Thing.TargetTriggerName = \"a\\\"; Boom(); //\\\\\";")]
    [InlineData("TriggerDoorWay", "DoorTransform", "Global.Spot", "Thing.DoorTransform = BedroomAreaData.Global.Spot;")]
    [InlineData("Group", "Objects", "Global.Spot", "Thing.Objects = new [] { BedroomAreaData.Global.Spot, };")]
    [InlineData("Group", "Objects", "Global.Spot,Global.Thing", "Thing.Objects = new Client.EditorWorldData.RuntimeObject[] {")]
    [InlineData("InteractableLearningEditorObject", "Words", "Cat,dog", "Thing.Words = new List<string>() { \"Cat\", \"dog\", };")]
    [InlineData("NewInteractiveEditorObject", "PropTypes", "Keys.Can", "Thing.PropTypes = new List<object>() { Keys.Can, };")]
    public void AreaDataGeneratorWritesAPropertyAsAStatement(string kind, string property, string value, string statement)
    {
        // The cases with a reference need an existing "Global.Spot"; the others ignore it.
        Add<EditorObjectCrowdSpot>("Spot");
        Editor.Add("Global.Thing", kind, Placement.Parse([]));
        Editor.Set("Global.Thing", property, value);
        Assert.Contains(statement, Generate());
    }

    [Fact]
    public void AreaDataGeneratorWritesTheAreaOfADoorway()
    {
        Editor.Add("Global.Thing", "TriggerDoorWay", Placement.Parse([]));
        Assert.Contains("Thing.Area = Client.Areas.AreaNames.Bedroom;", Generate());
    }

    [Fact]
    public void AreaDataGeneratorNamesAChildAfterItsParentAndWritesItsWorldPosition()
    {
        // The part before the underscore makes "Launchers" the parent. Position is relative to it,
        // so the world's 3 is stored as 3 - 1 = 2, while the generated code needs 3.
        Add<EditorObject>("Launchers", "--at", "1,0,0");
        var child = Add<EditorObject>("Launchers_Bus", "--at", "3,0,0");
        // A C# name cannot begin with a digit or contain a space, so "2nd bus" becomes "N2ndBus".
        child.Name = "2nd bus";
        Assert.Contains("Launchers_N2ndBus.Position = new Vector3(3f, 0f, 0f);", Generate());
        Assert.Equal(2, child.Position.X);
    }

    [Fact]
    public void AreaDataGeneratorWritesOnlyTheCameraPropertiesOfItsMode()
    {
        var camera = AddSplineCamera();
        // CameraA is set on purpose: it must be missing from the code because the mode is Spline,
        // not because it is empty.
        camera.CameraA = Add<EditorObjectCamera>("Fixed");
        var code = Generate();
        Assert.Contains("Rail.CameraNodes = new List<Client.EditorWorldData.CameraNode>() { new Client.EditorWorldData.CameraNode() { SplineTime = 0.5f", code);
        Assert.Contains("Rail_Path.Spline = new Tech.Engine.Splines.BezierSpline(_Rail_PathBakedData, ", code);
        Assert.DoesNotContain("Rail.CameraA", code);
        Assert.DoesNotContain("Fixed.MaxTrackSpeed", code);
    }

    [Fact]
    public void AreaDataGeneratorDeclaresTheLauncherOfAPropThatStartsAnActivity()
    {
        Add<InteractiveActivityLauncher>("Easel");
        var code = Generate();
        Assert.Contains("RuntimeObjectActivityLauncher Easel_ActivityLauncher = new();", code);
        Assert.Contains("Easel.RuntimeActivityLauncher = BedroomAreaData.Global.Easel_ActivityLauncher;", code);
    }

    [Fact]
    public void AreaDataGeneratorLogsAndLeavesOutAKeyThatIsNoMemberName()
    {
        // A key is written as code rather than as a quoted text, so one that is no member name
        // must not reach the file. The error names the object and its property.
        Add<EditorObjectFMODEventKey>("Music").FMODEventKey = new SerializableFieldInfo("null; Boom()");
        Assert.DoesNotContain("Boom", Generate());
        Assert.Contains("Music.FMODEventKey", Assert.Single(TakeErrors()));
    }

    /// <summary>Generates the area's class, and returns its code on one line.</summary>
    private string Generate()
    {
        AreaDataGenerator.Write(Area, Folder);
        var file = Path.Combine(Folder, AreaDataGenerator.FileName(Area.Name));
        // Trimming and joining the lines lets a test find a statement that the generator spreads
        // over several lines.
        return string.Join(' ', File.ReadLines(file).Select(static line => line.Trim()));
    }
}
