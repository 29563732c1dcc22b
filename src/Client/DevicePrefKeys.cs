using Client.Account;

namespace Client;

/// <summary>Names under which this machine remembers things that several parts of the program ask for.</summary>
public static class DevicePrefKeys
{
    public const string BranchOverride = "branch_override";
    public const string PotentialB2BUser = "PotentialB2BUser";

    /// <summary>Whether somebody has left an email address here, to hear more.</summary>
    public static bool IsPotentialB2B
    {
        get => DevicePrefs.GetBool(PotentialB2BUser);
        set => DevicePrefs.SetBool(PotentialB2BUser, value);
    }
}
