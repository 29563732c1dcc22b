/*
 * Checks how a dotted name becomes an enum member: the constructor resolves it at once, an unknown
 * type gives a null EnumObject, and a known type without that member throws.
 */
using System;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class PrefabTypeObjectTests : FlowTestBase
{
    [Fact]
    public void PrefabTypeObjectFindsTheEnumMemberOfItsName()
    {
        var key = new PrefabTypeObject("Client.Assets.Screens.TeacherPlatform.Common.Placeholder");
        Assert.Equal(Client.Assets.Screens.TeacherPlatform.Common.Placeholder, key.EnumObject);
    }

    [Fact]
    public void PrefabTypeObjectAcceptsAnUnknownEnumButNoUnknownMember()
    {
        // The type is unknown here, so the name is accepted and only the lookup result stays
        // empty.
        Assert.Null(new PrefabTypeObject("Client.Nonsense.Placeholder").EnumObject);
        Assert.Throws<ArgumentException>(static () => new PrefabTypeObject("Client.Assets.Screens.TeacherPlatform.Common.Nonsense"));
    }
}
