using System.Collections;

namespace Client;

/// <summary>The names and logos that the screens show.</summary>
public static class Branding
{
    public static string BrandName { get; private set; } = "Wrenfold";

    public static IEnumerator Initialise()
    {
        BrandName = "Wrenfold";
        yield break;
    }
}
