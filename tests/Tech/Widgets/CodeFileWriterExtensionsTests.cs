/*
 * Writes two fields to a temporary file and checks that vectors and transforms come out as C#
 * constructor calls with rounded floats.
 */
using System.IO;
using System.Numerics;
using EditorStuff;
using Tech.Engine;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class CodeFileWriterExtensionsTests : FlowTestBase
{
    [Fact]
    public void CodeFileWriterWritesVectorsAndTransformsAsConstructors()
    {
        var file = Path.GetTempFileName();
        var writer = new CodeFileWriter(file, writeHeaderText: false);
        writer.WriteField("Place", new Vector3(1, 0.5f, -2));
        writer.WriteField("Pose", new GeTransform(new Vector3(1.23456789f, 0, 0)), ";");
        // Closed before reading, so that all text is in the file.
        writer.Close();
        var lines = File.ReadAllLines(file);
        // Deleted before the assertions, so a failure leaves nothing behind.
        File.Delete(file);
        Assert.Equal("Place = new Vector3(1f, 0.5f, -2f),", lines[0]);
        Assert.Equal("Pose = new GeTransform( new Vector3(1.234568f, 0f, 0f), new Quaternion(0f, 0f, 0f, 1f), new Vector3(1f, 1f, 1f) );", lines[1]);
    }
}
