using Client.Account;

namespace Client;

/// <summary>Keys of the device preferences that several parts of the program use.</summary>
public static class DevicePrefKeys
{
    public const string BranchOverride = "branch_override";
    public const string PotentialB2BUser = "PotentialB2BUser";

    /// <summary>Whether a user of this device has left an email address to receive more information.</summary>
    public static bool IsPotentialB2B
    {
        get => DevicePrefs.GetBool(PotentialB2BUser);
        set => DevicePrefs.SetBool(PotentialB2BUser, value);
    }
}
