/*
 * Checks that encoding swaps "$" and "." for their full-width forms and that decoding restores the
 * text.
 */
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class MongoEncodingTests : FlowTestBase
{
    [Fact]
    public void MongoEncodingReplacesDollarsAndFullStopsReversibly()
    {
        var encoded = MongoEncoding.EncodeString("a$b.c");
        Assert.Equal("a\uFF04b\uFF0Ec", encoded);
        Assert.Equal("a$b.c", MongoEncoding.DecodeString(encoded));
    }
}
