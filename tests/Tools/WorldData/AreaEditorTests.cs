/*
 * Checks how AreaEditor changes the records that belong to the one being edited: children,
 * references and interaction points. The tests of placement compare positions in memory. The tests
 * of removal and renaming save and reopen the area, so that they see what the files hold.
 */
using System.IO;
using System.Linq;
using System.Numerics;
using Client.EditorWorldData;
using Client.EditorWorldData.EditorObjects;
using WrenfoldTools.WorldData;
using Xunit;

namespace Tests.WorldData;

/// <summary>Tests of the editing commands of <c>./tool areas</c>.</summary>
public sealed class AreaEditorTests : EditorAreaTestBase
{
    [Fact]
    public void AreaEditorMovesAPropTogetherWithItsCameraAndInteractionPoint()
    {
        var bench = Add<NewInteractiveEditorObject>("Bench", "--at", "1,0,0");
        var camera = Add<EditorObjectCamera>("Bench_Camera", "--at", "1,2,-3");
        bench.InteractionPoint = new Vector3(1, 0, 1);
        Editor.Put("Global.Bench", Placement.Parse(["--at", "10,0,0", "--yaw", "90"]));
        // The camera was (0, 2, -3) away from the bench. A yaw of 90 degrees turns that into (-3,
        // 2, 0), which is added to (10, 0, 0).
        Assert.InRange(Vector3.Distance(new Vector3(7, 2, 0), camera.Transform.Position), 0, 0.001f);
        Assert.InRange(Vector3.Distance(new Vector3(11, 0, 0), bench.InteractionPoint), 0, 0.001f);
    }

    [Fact]
    public void AreaEditorRemovesARecordWithItsFileAndAllReferences()
    {
        Add<EditorObjectCrowdGroup>("Crowd").Spots = [Add<EditorObjectCrowdSpot>("Crowd_Spot1"), Add<EditorObjectCrowdSpot>("Crowd_Spot2")];
        // The first save creates the file of the spot, so that the second one has a file to
        // delete.
        Area.Save();
        Editor.Remove("Global.Crowd_Spot1");
        Area.Save();
        Reopen();
        Assert.Equal(["Global.Crowd", "Global.Crowd_Spot2"], Area.Records.Select(EditorArea.KeyOf));
        // The reference leaves the list entirely, without an empty slot.
        Assert.Single(Get<EditorObjectCrowdGroup>("Crowd").Spots!);
    }

    [Fact]
    public void RenamedRecordKeepsItsPlaceInTheOrderAndItsFileWhenItsOldNameIsUsedAgain()
    {
        Add<EditorObjectCrowdGroup>("Bench");
        Add<EditorObjectCrowdSpot>("Bench_Seat");
        Add<EditorObject>("Apple");
        Area.Save();
        var orderFile = Path.Combine(Folder, Area.Name, "order.json");
        // The seat is only in "standing", yet it is loaded right after its parent.
        File.WriteAllText(orderFile, """{ "records": ["Global.Bench", "Global.Apple"], "standing": ["Global.Bench_Seat"] }""");
        Reopen();
        Editor.Set("Global.Bench", nameof(EditorObject.Name), "Sofa");
        // Files are named after IDs, so the new bench must not take over the file of the record
        // that is now "Sofa".
        Add<NewInteractiveEditorObject>("Bench");
        Area.Save();
        Reopen();
        Assert.Equal(["Global.Sofa", "Global.Sofa_Seat", "Global.Apple", "Global.Bench"], Area.Records.Select(EditorArea.KeyOf));
        Assert.Contains("\"Global.Sofa_Seat\"", File.ReadAllText(orderFile));
    }

    [Fact]
    public void AreaEditorScalesTheDistanceToAnInteractionPoint()
    {
        var bench = Add<NewInteractiveEditorObject>("Bench", "--at", "1,0,0");
        bench.InteractionPoint = new Vector3(1, 0, 1);
        Editor.Put("Global.Bench", Placement.Parse(["--yaw", "90", "--scale", "2"]));
        // The offset (0, 0, 1) is turned to (1, 0, 0) and doubled. Without "--at" the bench stays
        // at x = 1, which gives 3.
        Assert.InRange(Vector3.Distance(new Vector3(3, 0, 0), bench.InteractionPoint), 0, 0.001f);
    }
}
