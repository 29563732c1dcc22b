using System.Linq;
using System.Text;

namespace Recorder.Speech;

/// <summary>Makes inner results of an ONNX model outputs.</summary>
/// <remarks>An ONNX file is a protocol buffer, in which a message that occurs twice is merged. So the outputs can simply be appended.</remarks>
internal static class OnnxOutputs
{
    private const int GraphOfModel = 7;
    private const int OutputOfGraph = 12;

    /// <param name="model">The file of the model.</param>
    /// <param name="names">The names of the results, which must be tensors of floats.</param>
    public static byte[] Add(byte[] model, params string[] names) =>
        [.. model, .. Field(GraphOfModel, [.. names.SelectMany(static name => Field(OutputOfGraph, DescribeFloats(name)))])];

    /// <summary>Describes a value: its name (field 1), and that its type (2) is a tensor (1) whose elements (1) are floats (1).</summary>
    private static byte[] DescribeFloats(string name) => [.. Field(1, Encoding.ASCII.GetBytes(name)), .. Field(2, Field(1, [8, 1]))];

    /// <summary>Writes a field of fewer than 16,384 bytes.</summary>
    private static byte[] Field(int number, byte[] bytes)
    {
        var key = (byte)(number << 3 | 2);
        return bytes.Length < 128
            ? [key, (byte)bytes.Length, .. bytes]
            : [key, (byte)(bytes.Length & 127 | 128), (byte)(bytes.Length >> 7), .. bytes];
    }
}
