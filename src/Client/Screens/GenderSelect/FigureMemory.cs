using System.Collections.Generic;
using Client.Account;
using Client.Physicals;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Screens.GenderSelect;

/// <summary>Remembers the appearance of the girl and of the boy that a child has created, because an account stores only the current one.</summary>
/// <remarks>For a signed-in child, the device keeps them after the program ends.</remarks>
internal sealed class FigureMemory
{
    private readonly Dictionary<Gender, StudentData> _looks = [];

    /// <summary>Null for a guest. Otherwise the next guest on this device would get the same figures.</summary>
    private readonly string? _preferencePrefix = Pellora.WorldService is { IsOffline: false, Account: { } account } ? $"figure_{account.Id:N}_" : null;

    public void Keep(StudentData look)
    {
        _looks[look.Gender] = new StudentData(look) { Hat = look.Hat, StudentCustomizer = null };
        if (_preferencePrefix != null)
            DevicePrefs.SetString(_preferencePrefix + look.Gender, look.ToJson());
    }

    /// <returns>The appearance that was kept last; null if the child has not had this figure on this device.</returns>
    public StudentData? Recall(Gender gender)
    {
        if (_looks.TryGetValue(gender, out var look))
            return look;
        return _preferencePrefix != null && DevicePrefs.GetString(_preferencePrefix + gender, null) is { } json ? StudentData.FromJson(json) : null;
    }
}
