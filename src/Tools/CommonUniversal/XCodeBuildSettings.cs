namespace Tools.CommonUniversal;

/// <summary>The signing identity and profile with which the iOS project builder signs an edition. Not used at present.</summary>
public struct XCodeBuildSettings
{
    /// <summary>The certificate, key and password, joined by ':'.</summary>
    public string SigningIdentity;

    public string ProvisioningProfileName;

    public static XCodeBuildSettings GetSettings(string password, bool isClassroomBuild) => new()
    {
        SigningIdentity = $"distribution_cert.cer:distribution_key.key:{password}",
        ProvisioningProfileName = isClassroomBuild
            ? "Classroom_Ad_Hoc_Distribution.mobileprovision"
            : "Game_World_Ad_Hoc_Distribution.mobileprovision",
    };
}
