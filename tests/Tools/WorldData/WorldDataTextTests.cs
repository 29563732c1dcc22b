/*
 * Checks the text format of area files by reading, writing and comparing them. Most tests save an
 * area, reopen it from its files and look at the result. SaveWith puts a line into a file behind
 * the back of the open area, so such a test must call Reopen before the line has any effect. The
 * last test does the same round trip with copies of the project's own areas.
 */
using System;
using System.IO;
using Client.EditorWorldData;
using Tests.Support;
using WrenfoldTools.WorldData;
using Xunit;

namespace Tests.WorldData;

public sealed class WorldDataTextTests : EditorAreaTestBase
{
    /// <summary>
    /// Coordinates may be read as decimals or as the hexadecimal bits of a double; they are written
    /// as bits, with the decimals after "//", and zero stays 0. An area name is read in any case,
    /// an empty one becomes World and an unknown one Undefined. "Words : 2" announces two lines of
    /// text, so the "Name : x" below it is a word and not an entry.
    /// </summary>
    [Theory]
    [InlineData("EditorObject", "Position : 1 0 -2.5", "Position : 3FF0000000000000 0 C004000000000000 //1 0 -2.5")]
    [InlineData("EditorObject", "Position : 3FB99999A0000000 0 0", "Position : 3FB99999A0000000 0 0 //0.1 0 0")]
    [InlineData("EditorObject", "Name : \"My:Name\"", "Name : \"My:Name\"")]
    [InlineData("Camera", "Fov : 12345678", "Fov : 1.234568E+07")]
    // An unknown entry is ignored.
    [InlineData("Camera", "Unknown : 1", "CameraA : ")]
    [InlineData("Camera", "UseRotationNodes : FALSE", "UseRotationNodes : false")]
    [InlineData("TriggerDoorWay", "TargetArea : ", "TargetArea : World")]
    [InlineData("TriggerDoorWay", "TargetArea : observatory", "TargetArea : Observatory")]
    [InlineData("TriggerDoorWay", "TargetArea : Moon", "TargetArea : Undefined")]
    [InlineData("TriggerDoorWay", "FadeColor : 1 0.5 0 1", "FadeColor : 1 0.5 0 1")]
    [InlineData("FMODEventKey", "FMODEventKey : Bell Sounds.Town", "FMODEventKey : Sounds.Town.Bell")]
    [InlineData("InteractableLearningEditorObject", "Words : 2\nName : x\ncat", "Words : 2\r\nName : x\r\ncat")]
    public void WorldDataValueIsReadAndWrittenInItsStandardForm(string kind, string read, string written)
    {
        Editor.Add("Global.Thing", kind, Placement.Parse([]));
        var file = SaveWith(Get<EditorObject>("Thing"), read);
        Reopen();
        Area.Save();
        // The line ends on both sides make sure that the whole line matches, not just its
        // beginning.
        Assert.Contains($"\r\n{written}\r\n", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("Position : 1 2", "fewer than 3 numbers")]
    [InlineData("Mode : fixed", "fixed")]
    [InlineData("CameraA : nobody", "No editor object has the ID nobody")]
    [InlineData("Name : x", "not in quotes")]
    public void FaultyWorldDataValueIsReportedWithItsFile(string line, string reason)
    {
        var file = SaveWith(Add<EditorObjectCamera>("Camera"), line);
        // Reopen closes the old area first, and the exception comes from loading the new one.
        var message = Assert.Throws<InvalidDataException>(Reopen).Message;
        Assert.StartsWith(file, message);
        Assert.Contains(reason, message);
    }

    [Fact]
    public void WorldDataReportsAMissingObjectInAListAndLeavesAnEmptySlot()
    {
        // A missing object in a list is only logged and loading goes on, whereas a single
        // reference such as CameraA makes it fail. The slot stays, so the other entries of a list
        // would keep their positions.
        SaveWith(Add<EditorObjectCrowdGroup>("Crowd"), "Spots : nobody");
        Reopen();
        ClaimErrors("No editor object has the ID nobody");
        Assert.Null(Assert.Single(Get<EditorObjectCrowdGroup>("Crowd").Spots!));
    }

    [Fact]
    public void WorldDataFileStaysUnchangedIfATextContainsALineEnd()
    {
        var doorway = Add<EditorObjectTriggerDoorWay>("Door");
        Area.Save();
        var before = File.ReadAllText(FileOf(doorway));
        // Written as it is, the second line would be read back as an entry of its own and change
        // the target area.
        doorway.TargetTriggerName = "Gate\nTargetArea : Kitchen";
        Assert.Throws<FormatException>(Area.Save);
        // The save must fail before it touches the file, so the earlier content is still complete.
        Assert.Equal(before, File.ReadAllText(FileOf(doorway)));
    }

    [Fact]
    public void WorldDataKeepsABakedSplineCameraButNoUnbakedSpline()
    {
        // The length is taken before saving, so that the spline loaded from the file can be
        // compared with it.
        var length = AddSplineCamera().CameraSpline!.Spline!.GetLength();
        // This spline is initialised but never baked, so saving leaves it out and it is gone after
        // reopening.
        Add<EditorObjectSpline>("Unbaked").Initialise();
        Area.Save();
        Reopen();
        var camera = Get<EditorObjectCamera>("Rail");
        Assert.Equal(0.5f, Assert.Single(camera.CameraNodes).SplineTime);
        Assert.Equal(8, camera.CameraSpline!.ControlPoints.Count);
        Assert.Equal(length, camera.CameraSpline.Spline!.GetLength(), 0.0001f);
        Assert.Null(Area.Find("Global.Unbaked"));
    }

    [Fact]
    public void LoadingAndSavingWorldDataChangesNoFileOfAnyArea()
    {
        // The copies go into the folder of the bedroom, where one of them may have the same name,
        // so the bedroom is closed first.
        Area.Dispose();
        foreach (var source in new DirectoryInfo(ProjectFolder.PathOf(EditorArea.ProjectFolder)).GetDirectories())
        {
            // Working on copies keeps the project's files as they are, and they serve as the
            // expected text afterwards.
            var copy = Directory.CreateDirectory(Path.Combine(Folder, source.Name)).FullName;
            foreach (var file in source.GetFiles())
                file.CopyTo(Path.Combine(copy, file.Name));
            using var area = new EditorArea(Folder, source.Name);
            area.Load();
            area.Save();
            Assert.All(source.GetFiles(), file => Assert.Equal(File.ReadAllText(file.FullName), File.ReadAllText(Path.Combine(copy, file.Name))));
        }
    }

    /// <summary>Saves the area and appends lines to one object's file, where they override the earlier entries.</summary>
    private string SaveWith(EditorObject editorObject, string lines)
    {
        // The file must exist with all its entries first, because only a later entry overrides an
        // earlier one.
        Area.Save();
        File.AppendAllText(FileOf(editorObject), lines);
        return FileOf(editorObject);
    }
}
