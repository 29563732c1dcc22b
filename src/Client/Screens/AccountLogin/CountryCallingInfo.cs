namespace Client.Screens.AccountLogin;

/// <summary>How long the telephone numbers of a country are, in digits.</summary>
public sealed record CountryCallingInfo(string CountryCode, int MinNumbers, int MaxNumbers, int MinAreaCode, int MaxAreaCode)
{
    public static CountryCallingInfo Australia { get; } = new("+61", 8, 11, 1, 1);

    public static CountryCallingInfo China { get; } = new("+86", 4, 8, 2, 4);

    /// <param name="length">With the area code.</param>
    public bool Allows(int length) => length >= MinNumbers + MinAreaCode && length <= MaxNumbers + MaxAreaCode;
}
