using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>The account in use, be it a real one or a guest's. Its stores are there once it is <see cref="Initialized"/>.</summary>
public abstract class PelloraService(SecuredHttpClient client, LocationData locationData)
{
    public ProductFlags ProductFlags { get; protected set; } = new([]);

    public IInGameFlagStore FlagStore { get; protected set; } = null!;

    public IAnalytics Analytics { get; protected set; } = null!;

    public SecuredHttpClient HttpClient { get; } = client;

    public LocationData Location { get; } = locationData;

    public bool Initialized { get; protected set; }

    /// <summary>Whether this is a guest, of whom nothing leaves the machine.</summary>
    public bool IsOffline { get; protected set; }

    /// <summary>Whether the records without which the edition would look empty have arrived.</summary>
    internal abstract bool IsAccountLoaded { get; }

    /// <summary>Whether the backend has said that the signed-in account is not for this edition.</summary>
    internal bool IsAccountRefused { get; private protected set; }

    /// <summary>A routine that loads all that the backend keeps of the signed-in user.</summary>
    public abstract IEnumerator InitialiseOnline();

    /// <summary>A routine that begins as a guest.</summary>
    public abstract IEnumerator InitialiseOffline();

    /// <summary>A routine that loads the user's own record anew.</summary>
    public abstract IEnumerator RefreshAccount();

    /// <summary>A routine that posts what still waits, and signs the user out on this machine whatever the provider answers.</summary>
    public IEnumerator SignOut()
    {
        yield return HttpClient.RenewSilently().AsTransient();
        FlagStore.Flush();
        Close();
        yield return HttpClient.AbandonSession().AsFuture();
    }

    /// <summary>Keeps what a guest has done until now: another look at the sign-in must not cost them their coins.</summary>
    internal virtual void TakeOver(PelloraService former) => FlagStore = former.FlagStore;

    /// <summary>Ends what the stores still do in the background.</summary>
    internal virtual void Close() => (FlagStore as InGameFlagStore)?.Close();

    /// <summary>Asks for the user's own record, and tells the backend from where.</summary>
    protected Future<APIResultModel<T>> GetUser<T>(string url) => HttpClient
        .Get<T>(url, new ParameterBuilder()
            .With("deviceId", DeviceInfo.DeviceId)
            .With("Country", Location.CountryCode)
            .With("City", Location.City)
            .BuildParams())
        .AsFuture();

    /// <summary>Follows what the record of any user says.</summary>
    protected void Accept(Dictionary<string, string?>? flags, bool requiresSurvey)
    {
        ProductFlags = new ProductFlags(flags ?? []);
        if (requiresSurvey)
            HttpClient.Post<object>("devices/", DeviceInfo.GetDeviceData()).AsFuture();
    }
}
