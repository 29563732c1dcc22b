namespace Client.Screens.AccountLogin;

/// <summary>The calling code of a country and the lengths of its telephone numbers and area codes, in digits. Not used at present.</summary>
public sealed record CountryCallingInfo(string CountryCode, int MinNumbers, int MaxNumbers, int MinAreaCode, int MaxAreaCode)
{
    public static CountryCallingInfo Australia { get; } = new("+61", 8, 11, 1, 1);

    public static CountryCallingInfo China { get; } = new("+86", 4, 8, 2, 4);

    /// <summary>Whether a telephone number can have a given length.</summary>
    /// <param name="length">The number of digits, including the area code.</param>
    public bool Allows(int length) => length >= MinNumbers + MinAreaCode && length <= MaxNumbers + MaxAreaCode;
}
