using System;
using System.Collections;
using System.Collections.Generic;
using System.Threading.Tasks;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>The current account, signed-in or guest. Its stores are available once it is <see cref="Initialized"/>.</summary>
public abstract class PelloraService(SecuredHttpClient client, LocationData locationData)
{
    private readonly List<Action> _openWork = [];

    public ProductFlags ProductFlags { get; protected set; } = new([]);

    public IInGameFlagStore FlagStore { get; protected set; } = null!;

    public IAnalytics Analytics { get; protected set; } = null!;

    public SecuredHttpClient HttpClient { get; } = client;

    public LocationData Location { get; } = locationData;

    public bool Initialized { get; protected set; }

    /// <summary>Whether this is a guest, whose data never leaves the device.</summary>
    public bool IsOffline { get; protected set; }

    /// <summary>Sends the user's changes to the backend; null for a guest.</summary>
    internal Outbox? Outbox { get; private set; }

    /// <summary>Whether the essential account records have loaded. Without them the edition would appear empty.</summary>
    internal abstract bool IsAccountLoaded { get; }

    /// <summary>Whether the backend has refused the signed-in account because it is not meant for this edition.</summary>
    internal bool IsAccountRefused { get; private set; }

    /// <summary>A routine that loads the signed-in user's data from the backend.</summary>
    public abstract IEnumerator InitialiseOnline();

    /// <summary>A routine that creates the stores for a guest.</summary>
    public abstract IEnumerator InitialiseOffline();

    /// <summary>A routine that reloads the user's account record. Not used at present.</summary>
    public abstract IEnumerator RefreshAccount();

    /// <summary>A routine that posts pending changes and signs the user out.</summary>
    /// <remarks>The user is signed out of this device even if the identity provider fails.</remarks>
    public IEnumerator SignOut()
    {
        yield return HttpClient.RenewSilently().AsTransient();
        Flush();
        Close();
        yield return HttpClient.AbandonSession().AsTransient();
    }

    /// <summary>Saves all changes, sends them at once, and may block briefly. Call it before quitting.</summary>
    public void Flush()
    {
        SaveOpenWork();
        Outbox?.Flush();
    }

    /// <summary>Saves what the user has changed on the open screens. Call it before deleting screens that the user has not left.</summary>
    public void SaveOpenWork()
    {
        foreach (var save in _openWork.ToArray())
        {
            try
            {
                save();
            }
            catch (Exception exception)
            {
                // The work on other screens must not be lost with this one.
                Log.Error($"Changes on an open screen could not be saved: {exception}");
            }
        }
    }

    /// <summary>
    /// Registers a screen that otherwise saves the user's changes only when the user leaves it, so that they are also saved if the program ends first.
    /// </summary>
    /// <param name="screen">The screen, or the part of it on which the changes are made.</param>
    /// <param name="save">Saves the changes. The screen may stay open afterwards.</param>
    internal void RegisterOpenWork(Transient screen, Action save)
    {
        _openWork.Add(save);
        screen.Deleted += _ => _openWork.Remove(save);
    }

    /// <summary>Ends the background work of the stores, which send nothing after that.</summary>
    internal void Close()
    {
        Outbox?.Delete();
        Outbox = null;
    }

    /// <summary>Ends the previous user's background work or the guest session, and opens the outbox of the user who is signed in now.</summary>
    /// <param name="service">The name of the edition's service.</param>
    private protected Outbox OpenOutbox(string service)
    {
        Close();
        IsOffline = false;
        Outbox = new Outbox(HttpClient, service);
        return Outbox;
    }

    /// <summary>A routine that loads the user's account record, reports the user's location, and notes whether the backend refuses the account.</summary>
    /// <param name="url">The address of the record.</param>
    /// <param name="loaded">Receives the record, unless the request fails.</param>
    protected IEnumerator LoadUser<T>(string url, Action<T> loaded) where T : class
    {
        var reply = GetUser<T>(url).AsFuture();
        yield return reply;
        IsAccountRefused = reply.Available && reply.Value.IsForbidden;
        if (reply.Succeeded(out var account))
            loaded(account);
    }

    /// <summary>Sends the request that loads the user's account record and reports the user's location.</summary>
    private protected Task<APIResultModel<T>> GetUser<T>(string url) => HttpClient.Get<T>(url, new ParameterBuilder()
        .With("deviceId", DeviceInfo.DeviceId)
        .With("Country", Location.CountryCode)
        .With("City", Location.City)
        .BuildParams());

    /// <summary>Applies the product flags of an account record, and sends the backend a description of this device if the record asks for one.</summary>
    /// <param name="flags">The product flags; null for none.</param>
    /// <param name="requiresSurvey">Whether the record asks for the description.</param>
    protected void ApplyFlagsAndAnswerSurvey(Dictionary<string, string?>? flags, bool requiresSurvey)
    {
        ProductFlags = new ProductFlags(flags ?? []);
        if (requiresSurvey)
            HttpClient.Post<object>("devices/", DeviceInfo.GetDeviceData()).AsFuture();
    }
}
