/*
 * Looks up five flags by key: null and "0" count as on, while "False", "false" and the absent key
 * "e" count as off.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Tests.Support;
using Xunit;

namespace Tests.Accounts;

public sealed class ProductFlagsTests : FlowTestBase
{
    [Fact]
    public void ProductFlagIsOnIfItExistsAndItsValueIsNotFalse()
    {
        var flags = new ProductFlags(new Dictionary<string, string?> { ["a"] = null, ["b"] = "0", ["c"] = "False", ["d"] = "false" });
        Assert.Equal([true, true, true, false, false], new[] { "a", "b", "c", "d", "e" }.Select(flags.HasFlag));
    }
}
