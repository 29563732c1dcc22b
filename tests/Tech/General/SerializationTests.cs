/*
 * Round-trips a list through the serializer's byte array and pins the null cases: a null object
 * becomes a null array, and a null array becomes the type's default, 0 for int.
 */
using System.Collections.Generic;
using Velmont.Tech.General;
using Xunit;

namespace Tests.General;

public sealed class SerializationTests
{
    [Fact]
    public void SerializationRestoresTheObjectsThatItHasWritten()
    {
        Assert.Equal([1, 2], Serialization.FromByteArray<List<int>>(Serialization.ToByteArray(new List<int> { 1, 2 })));
        Assert.Null(Serialization.ToByteArray<string>(null));
        Assert.Equal(0, Serialization.FromByteArray<int>(null));
    }
}
