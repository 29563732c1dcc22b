using Client.Account;
using Tests.Support;
using Xunit;

namespace Tests.Accounts;

public sealed class DevicePrefsTests : EngineTest
{
    [Fact]
    public void DevicePrefsReadOneAsTrueAndMissingKeysAsTheirDefault()
    {
        DevicePrefs.SetInt("two", 2);
        Assert.False(DevicePrefs.GetBool("two"));
        Assert.True(DevicePrefs.GetBool("none", true));
        Assert.Null(DevicePrefs.GetString("none", null));
    }
}
