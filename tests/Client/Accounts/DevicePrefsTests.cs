/*
 * Checks how stored device settings are read back, as booleans and with the caller's default for a
 * missing key.
 */
using Client.Account;
using Tests.Support;
using Xunit;

namespace Tests.Accounts;

public sealed class DevicePrefsTests : EngineTest
{
    [Fact]
    public void DevicePrefsReadOnlyOneAsTrue()
    {
        DevicePrefs.SetInt("one", 1);
        // Any number but 0 might count as true elsewhere; here 2 reads as false.
        DevicePrefs.SetInt("two", 2);
        Assert.True(DevicePrefs.GetBool("one"));
        Assert.False(DevicePrefs.GetBool("two"));
    }

    [Fact]
    public void DevicePrefsReturnTheDefaultForAMissingKey()
    {
        Assert.True(DevicePrefs.GetBool("none", true));
        Assert.Null(DevicePrefs.GetString("none", null));
        Assert.Equal("default", DevicePrefs.GetString("none", "default"));
    }
}
