using System;
using Client.Layouts.Screens.AccountLogin.PhoneNumberEntry;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.AccountLogin;

/// <summary>A form for an Australian or Chinese telephone number, which reports whether the number can be valid. Not used at present.</summary>
public sealed class PhoneNumberEntry : Physical
{
    private string _countryCode = "";
    private string _phoneNumber = "";

    public PhoneNumberEntry(Scope scope) : base(scope)
    {
    }

    public PhoneNumberEntry(Scope scope, SceneObject existing) : base(existing, scope, preserveSceneObject: true) => PostInstantiate();

    /// <summary>Raised when the form is submitted, with the country code and the number.</summary>
    public event Action<NumberValidationResult, string, string>? OnSendCode;

    /// <summary>Raised when the form is submitted, with the full number.</summary>
    public event Action<NumberValidationResult, string>? OnSendCodeFullString;

    /// <summary>The faults that a telephone number can have.</summary>
    [Flags]
    public enum NumberValidationResult
    {
        Success = 0,
        CountryCodeNotFound = 2,
        IncorrectPhoneNumber = 4,
    }

    public override object PrefabKey => Assets.Screens.AccountLogin.PhoneNumberEntry;

    public PhoneNumberEntryLayout Layout { get; private set; } = null!;

    public string CountryCode => "+" + _countryCode.Trim('+');

    /// <summary>The number without spaces, and without the leading zero that is dialled only within the country.</summary>
    public string PhoneNumber => _phoneNumber.Replace(" ", "").TrimStart('0');

    public string FullNumber => CountryCode + PhoneNumber;

    public static bool IsCNMobile(string number) => number is { Length: 11 } and ['1', '3' or '4' or '5' or '8', ..];

    /// <summary>Returns a country code's calling information, or China's for an unknown code.</summary>
    public static CountryCallingInfo GetInfo(string countryCode) =>
        countryCode == CountryCallingInfo.Australia.CountryCode ? CountryCallingInfo.Australia : CountryCallingInfo.China;

    public bool IsValidCountryCode() => GetInfo(CountryCode).CountryCode == CountryCode;

    public bool IsValidNumberLength() => GetInfo(CountryCode).Allows(PhoneNumber.Length);

    public void SetAsCN() => ShowFlag(CountryCallingInfo.China);

    public void SetAsAU() => ShowFlag(CountryCallingInfo.Australia);

    /// <summary>Stores the typed country code and shows the flag of its country, if there is one.</summary>
    public void OnCountryCodeChanged(string text)
    {
        _countryCode = text;
        if (CountryCode == CountryCallingInfo.China.CountryCode)
            SetAsCN();
        else if (CountryCode == CountryCallingInfo.Australia.CountryCode)
            SetAsAU();
    }

    public void OnPhoneNumberChanged(string text) => _phoneNumber = text;

    public void OnSendCodePressed()
    {
        var result = (IsValidCountryCode() ? 0 : NumberValidationResult.CountryCodeNotFound)
            | (IsValidNumberLength() ? 0 : NumberValidationResult.IncorrectPhoneNumber);
        OnSendCode?.Invoke(result, CountryCode, PhoneNumber);
        OnSendCodeFullString?.Invoke(result, FullNumber);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new PhoneNumberEntryLayout(SceneObject);
        Layout.SendCodeButton.OnClick += OnSendCodePressed;
        Layout.AreaCodeField.Changed += OnCountryCodeChanged;
        Layout.PhoneNumberField.Changed += OnPhoneNumberChanged;
        Layout.AreaCodeField.Text = CountryCallingInfo.China.CountryCode[1..];
    }

    private void ShowFlag(CountryCallingInfo country)
    {
        Layout.CNFlagSceneObject.Active = country == CountryCallingInfo.China;
        Layout.AusFlagSceneObject.Active = country == CountryCallingInfo.Australia;
    }
}
